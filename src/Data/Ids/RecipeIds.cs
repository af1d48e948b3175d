namespace Data;

/// <summary>Recipes of the workshop. It makes no weapons, and nothing better than purple.</summary>
public static class RecipeIds
{
    public static int Of(EItemEquipSub slot, EItemQuality quality) => 100 + 10 * (slot - EItemEquipSub.Hat) + 60 * (int)quality;
}
