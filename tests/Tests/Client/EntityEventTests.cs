/*
 * Checks how EntityEventHub calls its listeners: in the order in which they subscribed, even if
 * the list changes during an event, and with values that are passed on by reference. It also
 * checks that a handler of the wrong type is refused. EventHandler means the client's class here,
 * not the one in System.
 */
using Client;
using Data;
using Xunit;
using EventHandler = Client.EventHandler;

namespace Tests;

public sealed class EntityEventTests
{
    private readonly EntityEventHub hub = new();
    private readonly List<string> calls = [];

    [Fact]
    public void A_listener_that_is_removed_during_an_event_is_skipped_and_the_others_are_called()
    {
        // Both are declared before they are created because the first listener refers to itself
        // and to the second one.
        EventHandler? first = null, second = null;
        var late = new EventHandler(() => calls.Add("late"));
        first = new EventHandler(() =>
        {
            calls.Add("first");
            hub.Unsubscribe(EntityEvent.ActionOnHit, first!);
            hub.Unsubscribe(EntityEvent.ActionOnHit, second!);
            // The same handler joins another event while this one is still being raised. That must
            // not bring it back into the current event.
            hub.Subscribe(EntityEvent.ActionOnDead, first!);
            hub.Subscribe(EntityEvent.ActionOnHit, late);
        });
        second = new EventHandler(() => calls.Add("second"));
        hub.Subscribe(EntityEvent.ActionOnHit, first);
        hub.Subscribe(EntityEvent.ActionOnHit, second);
        hub.Subscribe(EntityEvent.ActionOnHit, new EventHandler(() => calls.Add("third")));

        hub.Raise(EntityEvent.ActionOnHit);
        hub.Raise(EntityEvent.ActionOnHit);

        // The first event calls first, skips second, goes on to third and also reaches late, which
        // was added on the way. The second event finds only third and late.
        Assert.Equal(["first", "third", "late", "third", "late"], calls);
    }

    [Fact]
    public void Listeners_change_the_damage_one_after_the_other()
    {
        for (var i = 0; i < 2; i++)
        {
            // Both listeners get the same variable by reference, so the second adds to the result
            // of the first: 100, 110, 120.
            hub.Subscribe(EntityEvent.ActionOnBeforeGiveDamage, new EventHandlerRef(
                (ref int value, ref ECombatResult _, EAttackType _, int _, BattleEntity _) => value += 10));
        }
        var value = 100;
        var result = ECombatResult.DAMAGE;
        hub.Raise(EntityEvent.ActionOnBeforeGiveDamage, ref value, ref result, EAttackType.Attack, 0, null!);
        Assert.Equal(120, value);
    }

    [Theory]
    [InlineData(0)]
    [InlineData((int)EntityEvent.ActionOnKiller)]
    [InlineData((int)EntityEvent.ActionOnFreeze)]
    [InlineData((int)EntityEvent.ActionOnChangePause)]
    public void An_event_refuses_a_handler_with_other_parameters(int id) =>
        Assert.Throws<ArgumentException>(() => hub.Subscribe((EntityEvent)id, new EventHandler(null)));
}
