namespace Engine;

/// <summary>Layers decide which objects collide, which a physics query finds and which a camera draws. Battle definitions use their numbers.</summary>
public static class Layers
{
    public const int Default = 0, Ground = 1, Wall = 2, Obstacle = 3, Border = 4, Hero = 5, Monster = 6, Drop = 7, Preview = 8, UI = 9,
        GameGround = 10, GamePlatform = 11;

    private static readonly string[] Names =
    [
        nameof(Default), nameof(Ground), nameof(Wall), nameof(Obstacle), nameof(Border), nameof(Hero), nameof(Monster), nameof(Drop),
        nameof(Preview), nameof(UI), nameof(GameGround), nameof(GamePlatform),
    ];

    /// <summary>Returns the number of a layer by its name, or -1 for an unknown one.</summary>
    public static int Named(string name) => Array.FindIndex(Names, known => known.Equals(name, StringComparison.OrdinalIgnoreCase));

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0;
        foreach (var layer in layers) mask |= 1 << layer;
        return mask;
    }
}
