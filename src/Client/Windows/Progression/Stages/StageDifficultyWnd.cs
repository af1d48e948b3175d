namespace Client;

/// <summary>The difficult map, which opens after the first chapter of the normal one.</summary>
public sealed class StageDifficultyWnd() : StageMapWnd(Difficult)
{
    protected override void Leave() => Window<StageDifficultyWnd>.Close();
}
