namespace Client;

/// <summary>The difficult map, for players who have cleared the normal one.</summary>
public sealed class StageDifficultyWnd() : StageMapWnd(Difficult)
{
    protected override void Leave() => Window<StageDifficultyWnd>.Close(true);
}
