namespace Client;

/// <summary>The normal map of stages.</summary>
public sealed class StageWnd() : StageMapWnd(Normal)
{
    protected override void Leave() => Window<StageWnd>.Close();
}
