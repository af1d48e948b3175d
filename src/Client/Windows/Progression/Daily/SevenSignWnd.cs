namespace Client;

/// <summary>Rewards for the first seven days on which the player comes to the game, the last of them a hero.</summary>
public sealed class SevenSignWnd : ActivityPageWnd
{
    public SignItem[] SevenSignItems = null!;
    public UIImage ImageHero = null!;
    public UIText TextHero = null!;

    private static ActivityStateData State => StateOf(ActivityType.SevenSign);

    /// <summary>The hero of the last day, or null if the table has none.</summary>
    private static ItemConfig? Hero => SevenSignConfigTable.Instance.GetAll().LastOrDefault()?.Rewards.FirstOrDefault() is { } prize
        && ItemConfigTable.Instance.Get(prize.SubType) is { MainType: (int)EItemMain.HERO } hero ? hero : null;

    public override void Init()
    {
        base.Init();
        if (Hero is { } hero) ImageHero.Load($"icon/show/{hero.Id}");
    }

    protected override void ShowStates()
    {
        ShowHeroName();
        foreach (var (cell, row) in SevenSignItems.Zip(SevenSignConfigTable.Instance.GetAll())) cell.Bind(row, State);
    }

    /// <summary>Promises the hero. A player who has him already gets his fragments, and only reads whose picture it is.</summary>
    private void ShowHeroName()
    {
        TextHero.SetActive(Hero is not null);
        if (Hero is not { } hero) return;
        var name = LanguageManager.Instance.GetValue(hero.Name);
        TextHero.Text = ResourceRules.HasUnique(Player, hero.Id) ? name : LanguageManager.Instance.LanguageFormat("sign.hero", name);
    }

    private void OnClickButtonReward(SignItem day)
    {
        if (GiftRules.CheckClaim(Player, State, day.Config.Day) == Refusal.None) Claim(ActivityType.SevenSign, day.Config.Day);
    }
}
