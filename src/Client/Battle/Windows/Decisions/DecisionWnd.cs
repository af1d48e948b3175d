namespace Client;

/// <summary>A window that pauses the battle as long as it is open.</summary>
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
