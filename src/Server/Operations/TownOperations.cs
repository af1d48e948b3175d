using static Data.TaskConditionType;

namespace Server;

/// <summary>The town's buildings, workshop and market.</summary>
internal static class TownOperations
{
    public static void AddTo(OperationTable table)
    {
        table.AddChange<UnLockBuildRequest>((session, ask) => TownRules.Unlock(session.Player, ask.Ident));
        table.AddChange<InvestBuildRequest>((session, ask) => TownRules.StartUpgrade(session.Player, ask.Ident));
        table.AddChange<RestoreBuildRequest>((session, ask) => TownRules.SpeedUpUpgrade(session.Player, ask.Ident));
        table.AddChange<UpgradeBuildRequest>((session, ask) => TownRules.FinishUpgrade(session.Player, ask.Ident));
        table.AddChange<GetBuildResourcesRequest>(TakeProduction);
        table.AddChange<MakeItemRequest>((session, ask) => TownRules.Order(session.Player, ask.GenIdent, ask.Num));
        table.AddChange<MakeSpeedUpItemRequest>((session, ask) => TownRules.SpeedUpJob(session.Player, ask.Ident));
        table.AddChange<GetMakeItemRequest>(Collect);
        table.AddChange<ShopSellDataRequest>(LookAtMarket);
        table.AddChange<ShopSellBuyRequest>(BuyAtMarket);
    }

    private static Answer TakeProduction(Session session, GetBuildResourcesRequest ask)
    {
        TownRules.UpdateProduction(session.Player);
        if (session.Player.TownData.BuildTable.Find(ask.Ident) is not { StartTime: 0, Stored: > 0, ShopBuildConfig: { } row } building)
            return Refusal.Limit;
        var stored = new Reward((int)ERewardMainType.Item, row.ProduceItemId, building.Stored);
        TownRules.TakeProduction(session.Player, ask.Ident, stored);
        session.Account.Count(TCT_Total_GetBuildResources);
        return Answer.With(stored);
    }

    private static Answer Collect(Session session, GetMakeItemRequest ask)
    {
        if (ResourceRules.IsBagFull(session.Player)) return Refusal.BagFull;
        var pieces = session.Player.TownData.MakeTable.Get(ask.Ident)?.Count ?? 0;
        if (TownRules.Collect(session.Player, ask.Ident) is not "" and var refusal) return refusal;
        session.Account.Count(TCT_Total_MakeEquip, pieces);
        return Answer.Done;
    }

    private static Answer LookAtMarket(Session session, ShopSellDataRequest ask)
    {
        var market = session.Player.TownData.NpcTable;
        if (ask.IsRefresh)
        {
            if (market.RefreshesLeft < 1) return Refusal.Limit;
            market.RefreshesLeft--;
            Market.Draw(session.Player, session.Chance);
        }
        return Answer.With(market);
    }

    private static Answer BuyAtMarket(Session session, ShopSellBuyRequest ask)
    {
        if (ShopRules.DoBuy(session.Player, session.Player.TownData.NpcTable.Npcs.GetValueOrDefault(ask.Ident)) is not "" and var refusal) return refusal;
        session.Account.Count(TCT_Total_ShopNPCCount);
        return Answer.Done;
    }
}
