/*
 * Checks what remains of battle definitions after serialization: their concrete classes, their
 * defaults and zeros that were set on purpose. Two tests compare a copy made by
 * SerializeHelper.DeepCopy, the third looks at the bytes themselves.
 */
using Data;
using Xunit;

namespace Tests;

public sealed class BattleDefinitionTests
{
    [Fact]
    public void Definitions_come_back_with_their_kinds_and_defaults()
    {
        var bullet = SerializeHelper.DeepCopy(new BulletConfig
        {
            Ident = 7,
            EndOnHitCount = false,
            DamageRatio = 0,
            HitShape = new FanShapeParams { Radius = 2 },
            LogicItems = [new BulletLogicItem { Events = [new BulletTimerEvent { Interval = 500 }], Actions = [new BulletShakeParams { Amplitude = 0 }] }],
        });

        // HitCount was not set and comes back as its default of -1, while the false and the 0 that
        // were set must not turn into defaults.
        Assert.Equal((7, false, 0, -1), (bullet.Ident, bullet.EndOnHitCount, bullet.DamageRatio, bullet.HitCount));
        Assert.Equal(2, Assert.IsType<FanShapeParams>(bullet.HitShape).Radius);
        var item = Assert.Single(bullet.LogicItems);
        Assert.Equal(ELogicEventType.Timer, item.Events[0].EventType);
        Assert.Equal((ELogicActionType.Shake, 0f), (item.Actions[0].ActionType, Assert.IsType<BulletShakeParams>(item.Actions[0]).Amplitude));
    }

    [Fact]
    public void Zeros_in_a_vector_are_saved_even_if_its_default_is_not_zero()
    {
        var offset = SerializeHelper.DeepCopy(new BulletOffset { Scale = new(0, 2, 0) });
        var clip = SerializeHelper.DeepCopy(new ActionClipConfig { BodyCenter = new(0, 0, 0) });

        Assert.Equal("(0, 2, 0) (0, 0, 0)", $"{offset.Scale} {clip.BodyCenter}");
    }

    [Fact]
    public void An_event_keeps_its_own_number_beside_that_of_its_record()
    {
        var entry = new ActionEventEntry { Kind = EEvent.EventWarningPie, Params = new WarningPieEventParams { Radius = 3 } };
        // A protobuf tag is the field number times 8 plus the wire type. 0x30 is 6 × 8 + 0, a
        // plain number. 0x3A is 7 × 8 + 2 and 0x62 is 12 × 8 + 2, each followed by a length, here
        // 9 and 7. 0x0D is field 1 with 32 bits.
        var bytes = SerializeHelper.Serialize(entry);
        // Field 6 holds the kind, 18. Field 7 holds the record, which is in its field 12.
        Assert.Equal([0x30, 18, 0x3A, 9, 0x62, 7, 0x0D], bytes[..7]);
        Assert.Equal(EEvent.EventWarningPie, SerializeHelper.Deserialize<ActionEventEntry>(bytes).Params!.EventKind);

        // Custom events are kind 5, but stand in field 4.
        Assert.Equal([0x22, 2, 0x08, 7], SerializeHelper.Serialize<BulletLogicEvent>(new BulletCustomEvent { EventId = 7 })[..4]);
    }
}
