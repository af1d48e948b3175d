using System.Runtime.InteropServices;
using Desktop;
using Xunit;

namespace Tests;

public sealed unsafe class FreedMemoryTests
{
    private const int Blocks = 200, Large = 1 << 20, Small = 1 << 10;

    /// <summary>As the pictures of a battle, between which something always stays.</summary>
    [Fact]
    public void Large_blocks_go_back_to_the_system_though_small_ones_lie_between()
    {
        FreedMemory.GiveBack();
        // The first one that comes back would let the library keep the others.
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
