namespace Server;

/// <summary>Everything that players can ask for, family by family.</summary>
internal static class AllOperations
{
    public static OperationTable Gather()
    {
        var table = new OperationTable();
        PlayerOperations.AddTo(table);
        BattleOperations.AddTo(table);
        TaskOperations.AddTo(table);
        ActivityOperations.AddTo(table);
        MailOperations.AddTo(table);
        return table;
    }
}
