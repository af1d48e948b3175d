namespace Client;

/// <summary>One of the two teams of the peak arena has nobody left.</summary>
public sealed class FightTeamPeakArenaResultWnd() : TeamReportWnd(EOpCode.RequestFinishTeamPeakArenaLevelCmd)
{
    /// <summary>Who stood longer has no better place.</summary>
    protected override IEnumerable<RankInfo> Told => [];

    protected override RequestMessage MakeReport() => new FinishTeamPeakArenaLevelRequest(LevelContext.StageId, IsWon, Protocol.ClientStamp, 0);

    protected override FinishReply? Read(ResponseMessage reply) => reply.Get<ReturnFinishTeamPeakArenaLevel>();

    protected override int ChangeOf(FinishReply finish) => ((ReturnFinishTeamPeakArenaLevel)finish).Add;

    protected override void OnShown() => CountTotal();
}
