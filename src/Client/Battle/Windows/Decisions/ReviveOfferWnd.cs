namespace Client;

/// <summary>Offers to revive the hero, or whatever the player has lost in a mini-game, for a feather or a video.</summary>
public sealed class ReviveOfferWnd : AnswerWnd
{
    /// <summary>Seconds in which taps are ignored: they may still be meant for the mini-game that has just ended.</summary>
    private const float IgnoredTapsTime = 0.6f;

    /// <summary>Button that pays with a feather. The feather is taken from the bag only when the battle is reported.</summary>
    public UIElement ButtonItem = null!;
    public UIElement Root = null!;
    public UIText TextTitle = null!, TextDesc = null!;
    public UIImage ImageHero = null!;

    /// <summary>The feather, as the price on its button.</summary>
    public RewardItem RewardItem = null!;

    public override void Init()
    {
        base.Init();
        var hasFeather = PlayerManager.Instance.GetPackage().GetItemCount(ItemIds.PhoenixFeather) > 0;
        ButtonItem.SetActive(hasFeather && LevelTraits.Now is { IsPve: true } or { IsTeam: true });
        RewardItem.Reward = new Reward((int)ERewardMainType.Item, ItemIds.PhoenixFeather, 1);
        var fallen = LevelTraits.Now.Fallen;
        ImageHero.Load(fallen is null ? GetFigure("mourn", Player.UserAttributes.HeroId) : $"icon/fallen/{fallen}");
        if (fallen is null) return;
        TextTitle.Key = $"revive.{fallen}";
        TextDesc.Key = $"revive.{fallen}.question";
        var answers = Root.Object.GetOrAdd<UIGroup>();
        answers.BlocksHits = false;
        Tweens.Call(IgnoredTapsTime, () => answers.BlocksHits = true).On(TweenClock.Unscaled).Id(this);
    }

    protected override void Close() => Window<ReviveOfferWnd>.Close();

    private void Revive()
    {
        LevelContext.ReviveCount++;
        if (LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero) CombatRules.ReviveUnit(hero.ServerIdent);
        Window<FightMainWnd>.Instance?.ResetItem();
        Confirm();
    }

    private void OnClickButtonItem()
    {
        LevelContext.ItemReviveCount++;
        Revive();
    }

    private void OnClickButtonAd() => AdManager.Instance.ShowRewardedAd(Revive);
}
