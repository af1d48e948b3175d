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
        Blossom = new("blossom", TreeRecipes.Blossom, 1, 1.4f), Oak = new("oak", TreeRecipes.Oak, 1, 1.4f),
        SnowPine = new("snowpine", TreeRecipes.SnowPine, 1.35f, 0.8f), IceRock = new("icerock", RockRecipes.IceRock, 1.7f, 1.8f),
        Toadstool = new("toadstool", PlantRecipes.Toadstool, 1.3f, 1.6f), Bluecap = new("bluecap", PlantRecipes.Bluecap, 1.3f, 1.6f, 2.6f),
        Crystal = new("crystal", RockRecipes.Crystal, 1.6f, 1.5f, 2.6f), IceCrystal = new("icecrystal", RockRecipes.IceCrystal, 1.6f, 1.5f, 2.6f),
        Signpost = new("signpost", ThingRecipes.Signpost, 1.3f, 0.6f), Lamp = new("lamp", ThingRecipes.Lamp, 1.3f, 0.5f, 3.4f),
        Statue = new("statue", SanctuaryRecipes.Statue, 0.65f, 1.4f), Temple = new("temple", TempleRecipe.Build, 0.62f, 2.2f),
        Tower = new("tower", TrialTowerRecipe.Build, 0.48f, 1.2f), Camp = new("camp", CampRecipe.Build, 0.9f, 2.4f, 5);

    public static readonly Landmark[] All =
        [Blossom, Oak, SnowPine, IceRock, Toadstool, Bluecap, Crystal, IceCrystal, Signpost, Lamp, Statue, Temple, Tower, Camp];

    public string Model => $"model/land/mark/{Name}";

    public byte[] Build()
    {
        var combined = new Sculpt(1);
        Squares.Stamp(combined, AmbientOcclusion.Bake(Recipe(0.5f)), 0, 0, Size, 0);
        return new ModelWriter(combined).Finish();
    }
}
