namespace Client;

/// <summary>The map for those who have cleared the usual one.</summary>
public sealed class StageDifficultyWnd() : StageMapWnd(Difficult)
{
    protected override void Leave() => Window<StageDifficultyWnd>.Close(true);
}
