namespace Client;

/// <summary>Counts the seconds until a fallen hero is revived automatically, in battles between heroes.</summary>
public sealed class FightReviveWnd : WindowComponent
{
    public UIText TextTime = null!, TextWinner = null!;

    /// <summary>Below the pause window, which may have opened in the moment in which the hero fell.</summary>
    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    public override void Init()
    {
        base.Init();
        if (LocalPlayerManager.Instance.LocalPlayer?.GetLastAttacker()?.CreditedUnit is { IsPlayerUnit: true } winner)
            TextWinner.Literal(LanguageManager.Instance.LanguageFormat("revive.winner", winner.GetDisplayName()));
        Tweens.Value(GameConstants.ReviveTime, 0, GameConstants.ReviveTime, left => TextTime.Text = $"{left}").On(TweenClock.Manual).Id(this).OnDone(Revive);
    }

    private static void Revive()
    {
        Window<FightReviveWnd>.Close();
        if (LocalPlayerManager.Instance.LocalPlayer is { } hero) CombatRules.ReviveUnit(hero.ServerIdent);
    }
}
