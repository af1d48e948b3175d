using System.Reflection;
using Data;
using Server;
using Xunit;

namespace Tests;

public sealed class EveryChangeTests
{
    /// <summary>A new request that changes the player needs a case in one of the classes that are derived from <see cref="ChangeTests"/>.</summary>
    [Fact]
    public void Every_change_of_the_player_is_tried_with_a_broken_connection()
    {
        var operations = AllOperations.CreateTable();
        var tried =
            from type in typeof(ChangeTests).Assembly.GetTypes()
            where type.IsSubclassOf(typeof(ChangeTests))
            from change in (ChangeCase[])type.GetField("Cases", BindingFlags.Static | BindingFlags.NonPublic)!.GetValue(null)!
            select change.Code;
        var missing = Protocol.Operations.Keys.Where(code => operations.Find(code) is { IsChange: true }).Except(tried).ToList();
        Assert.True(missing.Count == 0, $"These requests have no case in tests/Tests/Playthroughs/Changes: {string.Join(", ", missing)}");
    }
}
