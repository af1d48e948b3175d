/*
 * Builds the table through which client requests reach their handlers: CreateTable starts with an
 * empty table, and each operations class registers its own requests in AddTo. A new operations
 * class needs its call here, or its requests are missing from the table.
 */
namespace Server;

/// <summary>Puts together all operations that clients can request.</summary>
internal static class AllOperations
{
    public static OperationTable CreateTable()
    {
        var table = new OperationTable();
        PlayerOperations.AddTo(table);
        BattleOperations.AddTo(table);
        TaskOperations.AddTo(table);
        ActivityOperations.AddTo(table);
        MailOperations.AddTo(table);
        DevelopmentOperations.AddTo(table);
        TownOperations.AddTo(table);
        ArenaOperations.AddTo(table);
        TowerOperations.AddTo(table);
        RankOperations.AddTo(table);
        EventOperations.AddTo(table);
        EventBattleOperations.AddTo(table);
        IdleBattleOperations.AddTo(table);
        ShopOperations.AddTo(table);
        OrderOperations.AddTo(table);
        ProgressionOperations.AddTo(table);
        return table;
    }
}
