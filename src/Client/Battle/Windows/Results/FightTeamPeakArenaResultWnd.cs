namespace Client;

/// <summary>The result of a battle in the peak arena, where heroes are ranked by the damage that they have dealt.</summary>
public sealed class FightTeamPeakArenaResultWnd() : TeamBattleResultWnd(EOpCode.RequestFinishTeamPeakArenaLevelCmd)
{
    protected override RequestMessage MakeReport() => new FinishTeamPeakArenaLevelRequest(LevelContext.StageId, IsWon, Protocol.ClientStamp, Power: 0);

    protected override int GetScoreChange(FinishReply finish) => ((ReturnFinishTeamPeakArenaLevel)finish).Add;

    protected override void OnShown()
    {
        TextNote.Picture = "trophy:gold";
        CountTotal(TextNote);
    }
}
