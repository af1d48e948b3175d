using System.ComponentModel;
using Engine;

namespace Data;

/// <summary>All actions of a kind of unit.</summary>
[ProtoContract]
public sealed class ActionSetConfig
{
    [ProtoMember(1)] public int Ident { get; set; }
    [ProtoMember(2)] public string Name { get; set; } = "";
    [ProtoMember(3)] public List<ActionClipConfig> Clips { get; set; } = [];

    public ActionClipConfig? GetClip(int ident) => Clips.Find(clip => clip.Ident == ident);
}

/// <summary>One group of actions; a boss changes to another one in its second phase.</summary>
[ProtoContract]
public sealed class ActionClipConfig
{
    private Dictionary<int, ActionDefinition>? byState;

    [ProtoMember(1)] public int Ident { get; set; }
    [ProtoMember(2)] public string Name { get; set; } = "";
    /// <summary>The lowest <see cref="BulletConfig.BreakLevel"/> that interrupts actions without a level of their own.</summary>
    [ProtoMember(3), DefaultValue(10)] public int DefaultActionLevel { get; set; } = 10;
    /// <summary>Not used by the game.</summary>
    [ProtoMember(4), DefaultValue(-30)] public float Gravity { get; set; } = -30;
    [ProtoMember(5)] public Vec3Record BodySize { get; set; } = new(1, 2, 1);
    /// <summary>Not used by the game.</summary>
    [ProtoMember(6)] public Vec3Record BodyCenter { get; set; } = new(0, 1, 0);
    /// <summary>Share by which pushes are weakened on each axis, 0 to 1.</summary>
    [ProtoMember(7)] public Vec3Record KnockBackResistance { get; set; } = new();
    /// <summary>Share by which stuns are shortened, 0 to 1.</summary>
    [ProtoMember(8)] public float StunResistance { get; set; }
    [ProtoMember(9)] public List<ActionDefinition> Actions { get; set; } = [];

    /// <summary>The action of an animation state, by the hash of its name.</summary>
    public ActionDefinition? Find(int state) => (byState ??= Actions.ToDictionary(action => NameHash.Of(action.StateName))).GetValueOrDefault(state);
}
