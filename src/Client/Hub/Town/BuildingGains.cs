using System.Globalization;

namespace Client;

/// <summary>Shows what a building gives at one level and at the next: the town hall strengthens all heroes, the others produce items.</summary>
internal static class BuildingGains
{
    /// <summary>An hour in milliseconds.</summary>
    private const float Hour = 3_600_000;

    /// <param name="first">Shows the more important value.</param>
    /// <param name="second">Shows the less important value.</param>
    /// <param name="current">Row of the building at one level.</param>
    /// <param name="next">Row of the next level; null at the highest one.</param>
    public static void Show(UIItemUpgradeResources first, UIItemUpgradeResources second, ShopBuildConfig current, ShopBuildConfig? next)
    {
        var texts = LanguageManager.Instance;
        if (current.ProduceItemId == 0)
        {
            first.Bind("crossed-swords:steel", texts.GetValue("build.damage"), Percent(current.DamageBonus), next is null ? "" : Percent(next.DamageBonus));
            second.Bind("hearts:red", texts.GetValue("build.health"), Percent(current.HealthBonus), next is null ? "" : Percent(next.HealthBonus));
            return;
        }
        var product = ItemConfigTable.Instance.Get(current.ProduceItemId)?.Icon;
        first.Bind(product, texts.GetValue("build.rate"), PerHour(current), next is null ? "" : PerHour(next));
        var nextLimit = next is null ? "" : UIHelper.FormatNumber(next.StoreLimit);
        second.Bind("wooden-crate:leather", texts.GetValue("build.store"), UIHelper.FormatNumber(current.StoreLimit), nextLimit);
    }

    /// <param name="bonus">Bonus per mille.</param>
    private static string Percent(int bonus) => (bonus * 0.001).ToString("0.#%", CultureInfo.InvariantCulture);

    /// <summary>Writes the production for an hour. Slow buildings have decimals.</summary>
    private static string PerHour(ShopBuildConfig row)
    {
        var rate = row.ProduceInterval > 0 ? Hour / row.ProduceInterval : 0;
        var text = rate < 10 ? rate.ToString("0.##", CultureInfo.InvariantCulture) : UIHelper.FormatNumber((int)rate);
        return LanguageManager.Instance.LanguageFormat("build.hour", text);
    }
}
