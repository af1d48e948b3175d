/*
 * Passes requests about buildings, workshop and market on to TownRules, Market and ShopRules,
 * which work on the player's town data. Requests that need nothing more are forwarded directly.
 * The handlers with a method of their own add checks, task counts or an answer with contents, and
 * they count for tasks only after the action has gone through.
 */
using static Data.TaskConditionType;

namespace Server;

/// <summary>The town's buildings, workshop and market.</summary>
internal static class TownOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddChange<UnLockBuildRequest>((session, request) => TownRules.Unlock(session.Player, request.Ident));
        table.AddChange<InvestBuildRequest>((session, request) => TownRules.StartUpgrade(session.Player, request.Ident));
        table.AddChange<RestoreBuildRequest>((session, request) => TownRules.SpeedUpUpgrade(session.Player, request.Ident));
        table.AddChange<UpgradeBuildRequest>((session, request) => TownRules.FinishUpgrade(session.Player, request.Ident));
        table.AddChange<GetBuildResourcesRequest>(TakeProduction);
        table.AddChange<MakeItemRequest>((session, request) => TownRules.Order(session.Player, request.GenIdent, request.Num));
        table.AddChange<MakeSpeedUpItemRequest>((session, request) => TownRules.SpeedUpJob(session.Player, request.Ident));
        table.AddChange<GetMakeItemRequest>(Collect);
        table.AddChange<ShopSellDataRequest>(LookAtMarket);
        table.AddChange<ShopSellBuyRequest>(BuyAtMarket);
    }

    private static Answer TakeProduction(Session session, GetBuildResourcesRequest request)
    {
        // Brings the stored amount up to date first, since the check and the reward below both
        // read it.
        TownRules.UpdateProduction(session.Player);
        // An unknown building, one whose StartTime is not 0, one with nothing stored and one
        // without a table row are all refused in the same way.
        if (session.Player.TownData.BuildTable.Find(request.Ident) is not { StartTime: 0, Stored: > 0, ShopBuildConfig: { } row } building)
            return Refusal.Limit;
        var stored = new Reward((int)ERewardMainType.Item, row.ProduceItemId, building.Stored);
        TownRules.TakeProduction(session.Player, request.Ident, stored);
        // Counts the collection and not the pieces: taking 50 pieces at once adds 1.
        session.Account.Count(TCT_Total_GetBuildResources);
        return Answer.With(stored);
    }

    private static Answer Collect(Session session, GetMakeItemRequest request)
    {
        if (ResourceRules.IsBagFull(session.Player)) return Refusal.BagFull;
        // Read before Collect, which may change the job. A job that does not exist gives 0 pieces.
        var pieces = session.Player.TownData.MakeTable.Get(request.Ident)?.Count ?? 0;
        if (TownRules.Collect(session.Player, request.Ident) is not Refusal.None and var refusal) return refusal;
        // Here the pieces count, so a job of 3 adds 3. Account.Count ignores a number of 0.
        session.Account.Count(TCT_Total_MakeEquip, pieces);
        return Answer.Done;
    }

    private static Answer LookAtMarket(Session session, ShopSellDataRequest request)
    {
        var market = session.Player.TownData.NpcTable;
        // Without the refresh flag the market is only shown, and no refresh is used up.
        if (request.IsRefresh)
        {
            // With one refresh left, this request takes it down to 0 and still draws; the next one
            // is refused before anything is drawn.
            if (market.RefreshesLeft < 1) return Refusal.Limit;
            market.RefreshesLeft--;
            Market.Draw(session.Player, session.Random);
        }
        return Answer.With(market);
    }

    private static Answer BuyAtMarket(Session session, ShopSellBuyRequest request)
    {
        // An unknown offer becomes the default value here, and DoBuy has to decide about it.
        var offer = session.Player.TownData.NpcTable.Npcs.GetValueOrDefault(request.Ident);
        if (ShopRules.DoBuy(session.Player, offer) is not Refusal.None and var refusal) return refusal;
        // Reached only when DoBuy has not refused, and adds 1 for each purchase.
        session.Account.Count(TCT_Total_ShopNPCCount);
        return Answer.Done;
    }
}
