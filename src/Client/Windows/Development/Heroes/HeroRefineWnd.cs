namespace Client;

/// <summary>Gives a hero another star. Some stars bring a card that the hero has from the start of every battle.</summary>
public sealed class HeroRefineWnd : HeroGrowthWnd
{
    public StarRow CurImagesStar = null!, NextImagesStar = null!;
    public AttribCard TextProficient = null!, TextResistance = null!;
    public UIRefineItem UIRefineItem = null!;

    protected override List<GoodsEntry> Price => StarOf(steps: 0)?.UpgradeCost ?? [];

    protected override (AttributeBlock? Now, AttributeBlock? Next) Steps => (StarOf(steps: 0), StarOf(steps: 1));

    protected override (AttribCard Card, EPA Attribute)[] OwnValues =>
        Element > 0 ? [(TextProficient, Proficient), (TextResistance, Resistance)] : [];

    private EPA Proficient => EPA.FireProficient + Element - 1;

    private EPA Resistance => EPA.FireResistance + Element - 1;

    protected override void Show()
    {
        base.Show();
        var star = Hero.EquipExt.Star;
        CurImagesStar.Star = star;
        NextImagesStar.Star = StarOf(steps: 1) is null ? star : star + 1;
        if (Element > 0)
        {
            TextProficient.Attribute = Proficient;
            TextResistance.Attribute = Resistance;
        }
        UIRefineItem.Fill(GetCards(), (cell, card) =>
        {
            cell.Star = card.Star;
            cell.Locked = star < card.Star;
            cell.Desc = LanguageManager.Instance.GetValue(card.Desc);
        });
    }

    /// <summary>Returns the stars that bring a card. A star that brings the same card again raises its level.</summary>
    private List<(int Star, string Desc)> GetCards()
    {
        var cards = new List<(int Star, string Desc)>();
        var set = new BattleCardSet();
        foreach (var star in RefineAttribConfigTable.Instance.GetGroup(Hero.ConfigId))
        {
            if (star.MagicId == 0) continue;
            // Above its highest level, a card is described as at its first.
            var card = set.Upgrade(star.MagicId).Config ?? MagicConfigTable.Instance.GetFirst(star.MagicId);
            if (card is not null) cards.Add((star.Level, card.Desc));
        }
        return cards;
    }

    /// <summary>Returns the row of the hero's current star for 0, that of the next star for 1; null if there is none.</summary>
    private RefineAttribConfig? StarOf(int steps) => RefineAttribConfigTable.Instance.Get(Hero.ConfigId, Hero.EquipExt.Star + steps);

    private void OnClickButtonUpgrade()
    {
        if (StarOf(steps: 1) is null)
        {
            Tip("hero.star.top");
            return;
        }
        Spend(Price, EOpCode.RequestRefineItemCmd, new RefineItemRequest(Hero.Id), player => DevelopmentRules.AddStar(player, Hero.Id), () =>
        {
            AudioPoolManager.Instance.PlaySound("snd/refine");
            if (!IsDestroyed) Celebrate("fx/window/refine");
        });
    }
}
