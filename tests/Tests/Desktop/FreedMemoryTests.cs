using System.Runtime.InteropServices;
using Desktop;
using Xunit;

namespace Tests;

public sealed unsafe class FreedMemoryTests
{
    private const int Blocks = 200, Large = 1 << 20, Small = 1 << 10;

    /// <summary>Like the pictures of a battle: small blocks between the freed ones stay in use.</summary>
    [Fact]
    public void Large_blocks_go_back_to_the_system_though_small_ones_lie_between()
    {
        FreedMemory.ReturnAtOnce();
        // Without this call, freeing a first large block would make the C library keep all further ones.
        NativeMemory.Free(NativeMemory.Alloc(Large));
        var before = Environment.WorkingSet;
        var blocks = new nint[Blocks * 2];
        for (var i = 0; i < blocks.Length; i++)
        {
            var size = (nuint)(i % 2 == 0 ? Large : Small);
            blocks[i] = (nint)NativeMemory.Alloc(size);
            NativeMemory.Fill((void*)blocks[i], size, 1);
        }
        for (var i = 0; i < blocks.Length; i += 2) NativeMemory.Free((void*)blocks[i]);
        Assert.InRange(Environment.WorkingSet - before, long.MinValue, Blocks * Large / 4);
        for (var i = 1; i < blocks.Length; i += 2) NativeMemory.Free((void*)blocks[i]);
    }
}
