using Data;
using Engine;

namespace Content;

/// <summary>Checks the definitions of the battle. Each rule finds a mistake that would raise no error in the game: something would just never happen.</summary>
internal sealed partial class BattleChecks(BattleBook book, PackOutput output)
{
    private readonly TableBook tables = book.Tables;

    public void Run()
    {
        foreach (var unit in tables.Rows<UnitConfig>().Values) CheckUnit(unit);
        foreach (var skill in tables.Rows<SkillConfig>().Values) CheckSkill(skill);
        foreach (var set in book.ActionSets.Values)
        {
            foreach (var group in set.Clips) CheckGroup($"Actions {set.Ident}, group {group.Ident}", group);
        }
        foreach (var bullet in book.Bullets.Values) CheckBullet($"Bullet {bullet.Ident}", bullet);
        foreach (var (key, logic) in book.Rules) CheckRules($"Buff {key.Buff}, level {key.Level}", logic);
        foreach (var row in tables.Rows<BuffConfig>().Values) CheckBuff($"Buff {row.Id}, level {row.Level}", row);
        CheckTrees();
    }

    private void CheckUnit(UnitConfig unit)
    {
        if (unit.UnitType == (int)EUnitType.NPC) return;
        var set = book.ActionSets.GetValueOrDefault(unit.ActionSetId);
        foreach (var group in new[] { unit.ActionGroup, unit.TeamActionGroup })
            Require(set?.GetClip(group) is not null, $"Unit {unit.Id}", $"has no actions: there is no set {unit.ActionSetId} with a group {group}");
    }

    private void CheckSkill(SkillConfig skill)
    {
        // A hero who is called for help plays the action that the main skill of his caller names, so every hero must have it.
        var sets = skill.SlotGroup == SkillConfig.MainSkill ? Heroes.All : [skill.OwnerId];
        foreach (var set in sets)
        {
            foreach (var group in book.ActionSets.GetValueOrDefault(set)?.Clips ?? [])
                Require(
                    group.Find(NameHash.Of(skill.ActionName)) is not null,
                    $"Skill {skill.Id}", $"plays {skill.ActionName}, which actions {set}, group {group.Ident} do not have");
        }
        if (skill.SlotGroup == SkillConfig.NormalAttack) CheckReach(skill);
    }

    /// <summary>Units attack as soon as the target is within their attack range. Finds attacks that do not reach that far and would never hit.</summary>
    private void CheckReach(SkillConfig skill)
    {
        const float targetRadius = 0.5f;
        var unit = book.UnitOf(skill.OwnerId);
        if (book.ActionSets.GetValueOrDefault(skill.OwnerId)?.Clips[0].Find(NameHash.Of(skill.ActionName)) is not { } action) return;
        var range = unit.UnitType == (int)EUnitType.PLAYER
            ? tables.Rows<AttributeSet>()[TableBook.KeyOf(unit.Id, 1)].AttackRange
            : tables.Rows<UnitLevelConfig>()[TableBook.KeyOf(unit.Id, 1)].AttackRange;
        var needed = range * 0.01f + unit.Radius + targetRadius;
        var jump = action.Events.Max(entry => (entry.Params as JumpTargetEventParams)?.MaxDistance ?? 0);
        var charge = action.PositionCurve ? CurveOf(action.PositionCurveName).Evaluate(action.Length).Z : 0;
        var reach = action.BulletEmissions.Select(emission => ReachOf(book.Bullets[emission.BulletIdent])).Append(0).Max();
        Require(reach + jump + charge >= needed, $"Skill {skill.Id}", $"reaches {reach + jump + charge:0.0} units, but is used from {needed:0.0} away");
    }

    private AnimCurve CurveOf(string address) =>
        AnimCurve.Parse(File.ReadAllBytes(Path.Combine(output.Source, "Curves", $"{Path.GetFileName(address)}.json")));

    private static float ReachOf(BulletConfig bullet)
    {
        // All other kinds of flight go to a target, chase enemies or sweep the area around the caster. Their reach is not checked.
        if (bullet.AttackDefType != EAttackDefType.Linear) return float.MaxValue;
        var size = bullet.HitShape switch
        {
            CubeShapeParams box => box.Length / 2,
            LaserShapeParams beam => beam.Length,
            FanShapeParams fan => fan.Radius,
            SphereShapeParams ball => ball.Radius,
            CylinderShapeParams disc => disc.Radius,
            RingShapeParams ring => ring.OuterRadius,
            _ => 0,
        };
        var start = bullet.Offsets is [var first, ..] ? first.Position.Z : 0;
        return start + size + (bullet.Speed * bullet.LifeTime + bullet.CasterMoveOffset.Z * bullet.CasterMoveTime) * 0.001f;
    }

    private void CheckGroup(string location, ActionClipConfig group)
    {
        foreach (var duplicates in group.Actions.GroupBy(action => action.StateName).Where(actions => actions.Count() > 1))
            output.Fault(location, $"has {duplicates.Key} twice");
        Require(group.Find(NameHash.Of("Empty")) is null, location, "defines Empty, which means that there is no action");
        foreach (var action in group.Actions)
        {
            var name = $"{location}, {action.StateName}";
            var attacks = action.ActionStatus is EActionStatus.Attack or EActionStatus.Skill;
            Require(!attacks || !action.CanRotate, name, "lets the unit turn in its walking direction before the blow");
            var mustEnd = attacks || action.ActionStatus == EActionStatus.Roll;
            Require(!mustEnd || action.Transitions.Exists(Ends), name, "never ends");
            foreach (var time in action.BulletEmissions.Select(emission => emission.Time).Concat(action.Events.Select(entry => entry.Time)))
                Require(time is >= 0 and <= 1, name, $"has something at {time:0.##}, which is never: it ends at 1");
            // Sounds at the very beginning do not count: they are a cry or the start of a spell, and the blow comes later.
            var hasSound = action.Events.Exists(entry => entry is { Time: > 0, Params: PlaySoundEventParams });
            foreach (var emission in action.BulletEmissions) CheckStrike(name, emission.BulletIdent, hasSound || !attacks);
            foreach (var entry in action.Events) CheckEvent(name, entry);
            if (action.PositionCurve) output.RequireAddress(action.PositionCurveName, name);
        }
    }

    /// <summary>Whether the transition ends the action with its time. A transition with MatchAll off and no tests is never taken.</summary>
    private static bool Ends(ActionTransition transition) => transition is { MatchAll: true, ConnectType: EConnectType.ECT_TIME, ConnectTime: <= 1 };

    private void CheckEvent(string location, ActionEventEntry entry)
    {
        Require(entry.Params?.EventKind == entry.Kind, location, $"has a {entry.Kind} without its parameters");
        switch (entry.Params)
        {
            case PlayEffectEventParams effect:
                output.RequireAddress(effect.EffectName, location);
                break;
            case PlaySoundEventParams sound:
                output.RequireAddress(sound.SoundName, location);
                break;
            case SummonEntityEventParams summon:
                CheckUnitExists(location, summon.UnitIdent);
                break;
            case AddBuffEventParams buff:
                CheckBuffExists(location, buff.BuffIdent);
                break;
            case AddParentBuffEventParams buff:
                CheckBuffExists(location, buff.BuffIdent);
                break;
            case AddRangeBuffEventParams buff:
                CheckBuffExists(location, buff.BuffIdent);
                break;
        }
    }

    private void CheckBulletExists(string location, int bullet) =>
        Require(book.Bullets.ContainsKey(bullet), location, $"names bullet {bullet}, which does not exist");

    /// <summary>Checks that a bullet exists, and that a blow is heard even if it hits nobody. Bullets without damage of their own may be silent.</summary>
    private void CheckStrike(string location, int ident, bool hasSound = false)
    {
        CheckBulletExists(location, ident);
        if (hasSound || book.Bullets.GetValueOrDefault(ident) is not { HitTimes: > 0, DamageRatio: > 0 } bullet) return;
        Require(bullet.LogicItems.Exists(PlaysSoundAtStart), location, $"sends out bullet {ident}, which is silent when it hits nobody");
    }

    private static bool PlaysSoundAtStart(BulletLogicItem rule) =>
        rule.Events.Exists(trigger => trigger is BulletCreateEvent) && rule.Actions.Exists(action => action is BulletPlaySoundParams);

    private void CheckUnitExists(string location, int unit) => Require(tables.Has<UnitConfig>(unit), location, $"names unit {unit}, which does not exist");

    private void CheckBuffExists(string location, int buff, int level = 1) =>
        Require(book.Rules.ContainsKey((buff, level)), location, $"names buff {buff} of level {level}, which does not exist");

    private void Require(bool holds, string location, string text)
    {
        if (!holds) output.Fault(location, text);
    }
}
