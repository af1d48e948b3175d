using System.Globalization;

namespace Client;

/// <summary>Shows what a building gives at one level and at the next: the town hall strengthens all heroes, the others produce items.</summary>
internal static class BuildingGains
{
    private const float Hour = 3_600_000;

    /// <param name="first">Shows the more important value.</param>
    /// <param name="second">Shows the less important value.</param>
    /// <param name="now">Row of the building at one level.</param>
    /// <param name="then">Row of the next level; null at the highest one.</param>
    public static void Show(UIItemUpgradeResources first, UIItemUpgradeResources second, ShopBuildConfig now, ShopBuildConfig? then)
    {
        var texts = LanguageManager.Instance;
        if (now.ProduceItemId == 0)
        {
            first.Bind("crossed-swords:steel", texts.GetValue("build.damage"), Percent(now.DamageBonus), then is null ? "" : Percent(then.DamageBonus));
            second.Bind("hearts:red", texts.GetValue("build.health"), Percent(now.HealthBonus), then is null ? "" : Percent(then.HealthBonus));
            return;
        }
        var product = ItemConfigTable.Instance.Get(now.ProduceItemId)?.Icon;
        first.Bind(product, texts.GetValue("build.rate"), PerHour(now), then is null ? "" : PerHour(then));
        second.Bind("wooden-crate:leather", texts.GetValue("build.store"), UIHelper.FormatNumber(now.StoreLimit), then is null ? "" : UIHelper.FormatNumber(then.StoreLimit));
    }

    private static string Percent(int bonus) => (bonus * 0.001).ToString("0.#%", CultureInfo.InvariantCulture);

    /// <summary>Writes the production for an hour. Slow buildings have decimals.</summary>
    private static string PerHour(ShopBuildConfig row)
    {
        var rate = row.ProduceInterval > 0 ? Hour / row.ProduceInterval : 0;
        return LanguageManager.Instance.LanguageFormat(
            "build.hour", rate < 10 ? rate.ToString("0.##", CultureInfo.InvariantCulture) : UIHelper.FormatNumber((int)rate));
    }
}
