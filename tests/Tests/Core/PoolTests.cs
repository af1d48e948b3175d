/*
 * Exercises ZObjectPool and ZArrayPool: the order of reuse, the size limit, shrinking over time
 * and the rounding of array lengths. The object pools get a factory that names or counts what it
 * makes, so a rent that found nothing to reuse shows up in the result. Shrinking is driven by hand
 * through the static ZTimer.GloabalTimer, and the array tests rent from the static Shared pools,
 * so both work on state that is not their own.
 */
using Core;
using Xunit;

namespace Tests;

public sealed class PoolTests
{
    [Fact]
    public void Objects_come_back_in_the_order_in_which_they_were_given_back()
    {
        var pool = new ZObjectPool<Ball>(() => new Ball { Name = "new" });
        foreach (var name in "abc") pool.Recycle(new Ball { Name = name.ToString() });

        Assert.Equal(["a", "b", "c", "new"], Enumerable.Range(0, 4).Select(_ => pool.Rent()).Select(ball => $"{ball.Name}"));
    }

    [Fact]
    public void A_full_pool_drops_further_objects()
    {
        var created = 0;
        var pool = new ZObjectPool<Ball>(() => new Ball { Name = $"{++created}" });
        // The pool holds 1024 objects, so one of the 1025 is dropped and the 1025 rents below call
        // the factory once.
        for (var i = 0; i < 1025; i++) pool.Recycle(new Ball());
        for (var i = 0; i < 1025; i++) pool.Rent();

        Assert.Equal(1, created);
    }

    [Fact]
    public void A_pool_drops_half_of_its_unused_objects_at_each_check()
    {
        var created = 0;
        var pool = new ZObjectPool<Ball>(() => new Ball { Name = $"{++created}" });
        for (var i = 0; i < 10; i++) pool.Recycle(new Ball());

        // The pool checks every 5 s. After 64 s the first check drops 5 of 10 objects, the next one 3 of 5.
        ZTimer.GloabalTimer.Update(65_000);
        ZTimer.GloabalTimer.Update(5_000);
        // 10 - 5 - 3 leaves 2 objects to reuse, so 8 of the ten rents create one.
        for (var i = 0; i < 10; i++) pool.Rent();

        Assert.Equal(8, created);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 8)]
    [InlineData(9, 16)]
    [InlineData(1024, 1024)]
    [InlineData(1025, 2048)]
    [InlineData((1 << 20) + 1, 1 << 21)]
    public void Arrays_have_the_length_of_the_next_power_of_two(int minLength, int length) =>
        Assert.Equal(length, ZArrayPool<byte>.Shared.Rent(minLength).Length);

    [Fact]
    public void Only_arrays_of_the_pools_own_lengths_are_rented_again()
    {
        var pool = ZArrayPool<short>.Shared;
        short[] first = [.. Enumerable.Repeat((short)7, 16)], second = new short[16];
        pool.Recycle(new short[100]);
        // Rent(9) rounds up to 16, so it finds these two, oldest first. The sevens show that
        // contents are not cleared.
        pool.Recycle(first);
        pool.Recycle(second);

        Assert.Same(first, pool.Rent(9));
        Assert.Equal(7, first[15]);
        Assert.Same(second, pool.Rent(16));
        Assert.Equal(128, pool.Rent(100).Length);
        Assert.Throws<ArgumentOutOfRangeException>(() => pool.Rent(-1));
        Assert.Throws<ArgumentOutOfRangeException>(() => pool.Rent((1 << 30) + 1));
    }
}

/// <summary>A pooled object that counts how often it was returned.</summary>
internal sealed class Ball : IObjPooled
{
    public string Name = "";
    public int Returned;

    public void OnRent() { }

    public void OnRecycle() { }

    public void Recycle() => Returned++;
}
