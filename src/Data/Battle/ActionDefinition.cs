using System.ComponentModel;
using Core;

namespace Data;

/// <summary>An action of a unit: the animation state that shows it, what the unit may do meanwhile, and its events.</summary>
[ProtoContract]
public sealed class ActionDefinition
{
    /// <summary>The animation state.</summary>
    [ProtoMember(2)] public string StateName { get; set; } = "";
    [ProtoMember(3)] public string Desc { get; set; } = "";
    [ProtoMember(4)] public string Name { get; set; } = "";
    /// <summary>Seconds.</summary>
    [ProtoMember(5), DefaultValue(1)] public float Length { get; set; } = 1;
    [ProtoMember(6)] public bool Loop { get; set; }
    /// <summary>What the unit may do during the action. The game checks only some of these permissions, see <see cref="EStatusName"/>.</summary>
    [ProtoMember(7)] public bool CanMove { get; set; }
    [ProtoMember(8)] public bool CanRotate { get; set; }
    [ProtoMember(9)] public bool CanHurt { get; set; }
    [ProtoMember(10)] public bool CanAttack { get; set; }
    [ProtoMember(11)] public bool CanSkill { get; set; }
    [ProtoMember(29)] public bool CanCombo { get; set; }
    [ProtoMember(12)] public bool CanJump { get; set; }
    [ProtoMember(13)] public bool CanDash { get; set; }
    [ProtoMember(14)] public bool CanChangeHero { get; set; }
    [ProtoMember(15)] public bool CanGravity { get; set; }
    /// <summary>Whether the unit moves along the curve that is named below.</summary>
    [ProtoMember(16)] public bool PositionCurve { get; set; }
    [ProtoMember(17)] public string PositionCurveName { get; set; } = "";
    /// <summary>Not used by the game, like the next one.</summary>
    [ProtoMember(18)] public bool RotationCurve { get; set; }
    [ProtoMember(19)] public string RotationCurveName { get; set; } = "";
    /// <summary>Whether the unit stops in front of enemies.</summary>
    [ProtoMember(20)] public bool CheckCollider { get; set; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(28)] public bool ExtraFlag { get; set; }
    /// <summary>Whether the action ends all pushes that still move the unit.</summary>
    [ProtoMember(27)] public bool StopMotionsOnEnter { get; set; }
    /// <summary>The lowest <see cref="BulletConfig.BreakLevel"/> that interrupts the action; 0 for the default of its group.</summary>
    [ProtoMember(21)] public int ActionLevel { get; set; }
    [ProtoMember(22), DefaultValue(EActionStatus.Idle)] public EActionStatus ActionStatus { get; set; } = EActionStatus.Idle;
    [ProtoMember(23), DefaultValue(EHeightStatus.Ground)] public EHeightStatus HeightStatus { get; set; } = EHeightStatus.Ground;
    [ProtoMember(30), DefaultValue(EMoveStatus.Idle)] public EMoveStatus MoveStatus { get; set; } = EMoveStatus.Idle;
    [ProtoMember(24)] public List<ActionEventEntry> Events { get; set; } = [];
    [ProtoMember(25)] public List<BulletEmission> BulletEmissions { get; set; } = [];
    [ProtoMember(26)] public List<ActionTransition> Transitions { get; set; } = [];

    /// <summary>Tells apart actions of the same name.</summary>
    [ProtoMember(1)] public int StateId { get; set; } = RandomUtil.NewUniqueId();

    /// <summary>What the unit may do during the action: one bit for each <see cref="EStatusName"/>.</summary>
    public int Permissions =>
        Bit(CanMove, EStatusName.CanMove) | Bit(CanRotate, EStatusName.CanRotate) | Bit(CanHurt, EStatusName.CanHurt)
        | Bit(CanAttack, EStatusName.CanAttack) | Bit(CanJump, EStatusName.CanJump) | Bit(CanSkill, EStatusName.CanSkill)
        | Bit(CanDash, EStatusName.CanDash) | Bit(CanGravity, EStatusName.CanGravity) | Bit(PositionCurve, EStatusName.PositionCurve)
        | Bit(RotationCurve, EStatusName.RotationCurve) | Bit(CanChangeHero, EStatusName.CanChangeHero)
        | Bit(CheckCollider, EStatusName.CheckCollider) | Bit(CanCombo, EStatusName.CanCombo);

    private static int Bit(bool on, EStatusName status) => on ? 1 << (int)status : 0;
}

/// <summary>A bullet that the unit fires during an action.</summary>
[ProtoContract]
public sealed class BulletEmission
{
    [ProtoMember(1)] public int BulletIdent { get; set; }
    /// <summary>Share of the action, 0 to 1.</summary>
    [ProtoMember(2)] public float Time { get; set; }
    [ProtoMember(3)] public string Name { get; set; } = "";
    [ProtoMember(4)] public Vec3Record PositionOffset { get; set; } = new();
    [ProtoMember(5)] public Vec3Record RotationOffset { get; set; } = new();
}

/// <summary>An event at a certain moment of an action.</summary>
[ProtoContract]
public sealed class ActionEventEntry
{
    /// <summary>Share of the action, 0 to 1.</summary>
    [ProtoMember(1)] public float Time { get; set; }
    /// <summary>Not used by the game, like the next two.</summary>
    [ProtoMember(2)] public bool FlagA { get; set; }
    [ProtoMember(3)] public bool FlagB { get; set; }
    [ProtoMember(4)] public bool FlagC { get; set; }
    [ProtoMember(5)] public string Name { get; set; } = "";
    [ProtoMember(6), DefaultValue(EEvent.EventPlayEffect)] public EEvent Kind { get; set; } = EEvent.EventPlayEffect;
    [ProtoMember(7)] public ActionEventParams? Params { get; set; }
}

/// <summary>A transition from one action to the next, with the tests that allow it.</summary>
[ProtoContract]
public sealed class ActionTransition
{
    [ProtoMember(1)] public string TargetState { get; set; } = "";
    /// <summary>The layer of the animation on which the next action is played.</summary>
    [ProtoMember(2)] public int Layer { get; set; }
    /// <summary>Not used by the game: models blend from any action to the next in 0.1 seconds.</summary>
    [ProtoMember(3), DefaultValue(0.1f)] public float BlendTime { get; set; } = 0.1f;
    [ProtoMember(4), DefaultValue(EConnectType.ECT_NOW)] public EConnectType ConnectType { get; set; } = EConnectType.ECT_NOW;
    /// <summary>Share of the action from which the transition is possible, 0 to 1.</summary>
    [ProtoMember(5)] public float ConnectTime { get; set; }
    [ProtoMember(6)] public string Name { get; set; } = "";
    /// <summary>Whether all tests below must pass. Otherwise one is enough.</summary>
    [ProtoMember(7)] public bool MatchAll { get; set; }
    /// <summary>Whether to test that the unit moves, or with <see cref="Moving"/> off that it stands.</summary>
    [ProtoMember(8)] public bool CheckMove { get; set; }
    [ProtoMember(9)] public bool Moving { get; set; }
    /// <summary>Whether to test that <see cref="MinTime"/> has passed.</summary>
    [ProtoMember(10)] public bool CheckTime { get; set; }
    /// <summary>Share of the action that must have passed, 0 to 1.</summary>
    [ProtoMember(11)] public float MinTime { get; set; }
    /// <summary>Whether to test that the unit stands on the ground.</summary>
    [ProtoMember(12)] public bool CheckGrounded { get; set; }
    /// <summary>Whether to test that the unit's controller is in another state than <see cref="Value"/>.</summary>
    [ProtoMember(13)] public bool CheckControllerState { get; set; }
    /// <summary>Not used by the game, like the next one.</summary>
    [ProtoMember(14), DefaultValue(EVariableType.EVI_Custom)] public EVariableType VariableType { get; set; } = EVariableType.EVI_Custom;
    [ProtoMember(15), DefaultValue(ECompareType.ECT_EQUAL)] public ECompareType CompareType { get; set; } = ECompareType.ECT_EQUAL;
    [ProtoMember(16)] public int Value { get; set; }
    /// <summary>Whether to test the state of a key.</summary>
    [ProtoMember(17)] public bool CheckInput { get; set; }
    [ProtoMember(18)] public EInputKey InputKey { get; set; }
    [ProtoMember(19), DefaultValue(EInputType.Click)] public EInputType InputType { get; set; } = EInputType.Click;
    /// <summary>Whether to test contacts of the unit's body. There never are any, so the test only passes with <see cref="BodyValue"/> off.</summary>
    [ProtoMember(20)] public bool CheckBody { get; set; }
    [ProtoMember(21)] public bool BodyValue { get; set; }
}
