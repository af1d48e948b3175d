namespace Client;

/// <summary>Shows, at the start of a stage, the cards that can be found once it is won.</summary>
public sealed class FightNewMagicWnd : CardListWnd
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

    public void Bind(IEnumerable<MagicConfig> cards) => ShowCards([.. cards]);
}
