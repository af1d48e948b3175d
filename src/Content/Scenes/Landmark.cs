namespace Content;

/// <summary>A large object by which players recognise a part of an arena. It blocks movement like a ruin.</summary>
/// <param name="Name">Name of its model.</param>
/// <param name="Recipe">Builds the model at a level of detail.</param>
/// <param name="Size">Scale; 1 is the size in the town. Units behind it must stay visible: it is at most 3 units high, or 2 with a wide crown.</param>
/// <param name="Width">Diameter of the area that it blocks.</param>
/// <param name="Light">Radius of its light on the ground; 0 for no light.</param>
internal sealed record Landmark(string Name, Func<float, Sculpt> Recipe, float Size, float Width, float Light = 0)
{
    public static readonly Landmark
        Blossom = new("blossom", TreeRecipes.Blossom, Size: 1, Width: 1.4f),
        Oak = new("oak", TreeRecipes.Oak, Size: 1, Width: 1.4f),
        SnowPine = new("snowpine", TreeRecipes.SnowPine, Size: 1.35f, Width: 0.8f),
        IceRock = new("icerock", RockRecipes.IceRock, Size: 1.7f, Width: 1.8f),
        Toadstool = new("toadstool", PlantRecipes.Toadstool, Size: 1.3f, Width: 1.6f),
        Bluecap = new("bluecap", PlantRecipes.Bluecap, Size: 1.3f, Width: 1.6f, Light: 2.6f),
        Crystal = new("crystal", RockRecipes.Crystal, Size: 1.6f, Width: 1.5f, Light: 2.6f),
        IceCrystal = new("icecrystal", RockRecipes.IceCrystal, Size: 1.6f, Width: 1.5f, Light: 2.6f),
        Signpost = new("signpost", FurnitureRecipes.Signpost, Size: 1.3f, Width: 0.6f),
        Lamp = new("lamp", FurnitureRecipes.Lamp, Size: 1.3f, Width: 0.5f, Light: 3.4f),
        Statue = new("statue", SanctuaryRecipes.Statue, Size: 0.65f, Width: 1.4f),
        Temple = new("temple", TempleRecipe.Build, Size: 0.62f, Width: 2.2f),
        Tower = new("tower", TrialTowerRecipe.Build, Size: 0.48f, Width: 1.2f),
        Camp = new("camp", CampRecipe.Build, Size: 0.9f, Width: 2.4f, Light: 5);

    public static readonly Landmark[] All =
        [Blossom, Oak, SnowPine, IceRock, Toadstool, Bluecap, Crystal, IceCrystal, Signpost, Lamp, Statue, Temple, Tower, Camp];

    public string Model => $"model/land/mark/{Name}";

    public byte[] Build()
    {
        var combined = new Sculpt(detail: 1);
        SceneryGrid.Stamp(combined, AmbientOcclusion.Bake(Recipe(0.5f)), 0, 0, Size, yaw: 0);
        return new ModelWriter(combined).Finish();
    }
}
