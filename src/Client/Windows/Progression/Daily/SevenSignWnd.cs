namespace Client;

/// <summary>Rewards for the first seven days on which the player comes to the game, the last of them a hero.</summary>
public sealed class SevenSignWnd : ActivityPageWnd
{
    public SignItem[] SevenSignItems = null!;
    public UIImage ImageHero = null!;
    public UIText TextHero = null!;

    private static ActivityStateData State => StateOf(ActivityType.SevenSign);

    public override void Init()
    {
        base.Init();
        var prize = SevenSignConfigTable.Instance.GetAll().LastOrDefault()?.Rewards.FirstOrDefault();
        if (prize is null || ItemConfigTable.Instance.Get(prize.SubType) is not { MainType: (int)EItemMain.HERO } hero) return;
        ImageHero.Load($"icon/show/{hero.Id}");
        TextHero.SetActive(!ResourceRules.HasUnique(Player, hero.Id));
        TextHero.Text = LanguageManager.Instance.LanguageFormat("sign.hero", LanguageManager.Instance.GetValue(hero.Name));
    }

    protected override void ShowStates()
    {
        foreach (var (cell, row) in SevenSignItems.Zip(SevenSignConfigTable.Instance.GetAll())) cell.Bind(row, State);
    }

    private void OnClickButtonReward(SignItem day)
    {
        if (GiftRules.CheckClaim(Player, State, day.Config.Day) == Refusal.None) Claim(ActivityType.SevenSign, day.Config.Day);
    }
}
