namespace Client;

/// <summary>A window over the battle that the battle waits for.</summary>
public abstract class DecisionWnd : WindowComponent
{
    public override void Init()
    {
        base.Init();
        BattlePause.Hold(this);
    }

    public override void UnInit()
    {
        BattlePause.Release(this);
        base.UnInit();
    }
}
