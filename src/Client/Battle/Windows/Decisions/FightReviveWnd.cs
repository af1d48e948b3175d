namespace Client;

/// <summary>In team battles a fallen hero comes back by himself, after some seconds.</summary>
public sealed class FightReviveWnd : WindowComponent
{
    public UIText TextTime = null!;

    public override void Init()
    {
        base.Init();
        Tweens.Value(GameConstants.ReviveTime, 0, GameConstants.ReviveTime, left => TextTime.Text = $"{left}").Id(this).OnDone(Revive);
    }

    private static void Revive()
    {
        Window<FightReviveWnd>.Close(true);
        if (LocalPlayerManager.Instance.LocalPlayer is { } hero) CombatRules.ReviveUnit(hero.ServerIdent);
    }
}
