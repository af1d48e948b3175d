/*
 * Reports mistakes in bullets, buff rules, rows of the buff table and behaviour trees that would
 * otherwise go unnoticed in play. Run passes in the records one at a time and calls the check of
 * the trees once; the order does not matter, because the definitions are only read and faults go
 * to the output. Require reports a fault and returns, so one record can produce several faults,
 * and later steps still have to cope with a record that failed an earlier one.
 */
using System.Text.RegularExpressions;
using Data;
using static Data.CardIds;

namespace Content;

// Checks of bullets, buffs and behaviour trees.
internal sealed partial class BattleChecks
{
    /// <summary>
    /// The first of the attributes that take effect at once. A buff that lasts without ticks would apply them only once, and take them back at its end.
    /// </summary>
    private const EPA FirstInstantAttribute = EPA.SkillCoolDown;

    private void CheckBullet(string location, BulletConfig bullet)
    {
        // A bullet without a shape counts as visual even if it has damage ratios. Any other must
        // look for victims at least once and have a HitCount other than 0; a negative count
        // passes.
        var isVisualOnly = bullet is { DamageRatio: 0, ElementRatio: 0 } || bullet.HitShape is null;
        Require(isVisualOnly || (bullet.HitTimes > 0 && bullet.HitCount != 0), location, "never looks for victims");
        // Compares names, not types: a frame named Cube needs a CubeShapeParams. Renaming a shape
        // class or a member of the frame's enum therefore breaks this check.
        Require(
            bullet.HitShape is null || bullet.HitShape.GetType().Name == $"{bullet.HitFrame}ShapeParams",
            location, $"has no size: its shape is no {bullet.HitFrame}");
        Require(bullet.Race != ERace.SELF, location, "hits nobody");
        Require(
            bullet.HitResult == EHitResult.Hurt || bullet.BreakLevel >= BreakLevels.Normal || bullet.ForceHitReaction,
            location, "is meant to throw its victims, but is too weak to interrupt their actions");
        var offsets = bullet.Offsets.Count;
        // Projectile accepts zero to three offsets, Cross exactly three, and the circling and
        // ping-pong kinds at least one. Kinds not listed pass with any number, so a new kind that
        // depends on offsets needs its own case.
        Require(bullet.AttackDefType switch
        {
            EAttackDefType.RotateAround or EAttackDefType.RotateAroundDistance or EAttackDefType.PingPong => offsets >= 1,
            EAttackDefType.Cross => offsets == 3,
            EAttackDefType.Projectile => offsets <= 3,
            _ => true,
        }, location, $"does not fly: {bullet.AttackDefType} needs another number of offsets");
        Require(bullet.AttackDefType != EAttackDefType.Snake || bullet.TurnRate != 0, location, "flies straight ahead");
        Require(!Repeats(bullet, []), location, "sends itself out again without end");
        foreach (var rule in bullet.LogicItems)
        {
            Require(rule.Actions.Count > 0, location, "has a rule that does nothing");
            foreach (var condition in rule.Conditions.OfType<BulletBuffCondition>()) CheckBuffExists(location, condition.BuffIdent);
            foreach (var action in rule.Actions) CheckAction(location, action);
        }
    }

    /// <summary>
    /// Bullets that are sent out go through CheckStrike, which also demands a sound at their start
    /// if they deal damage. A bullet that another one changes into only has to exist. Kinds of
    /// action without a case pass unchecked.
    /// </summary>
    private void CheckAction(string location, BulletActionParams action)
    {
        switch (action)
        {
            case BulletAddBuffParams buff:
                CheckBuffExists(location, buff.BuffIdent, buff.Level);
                break;
            case BulletSummonBulletParams summon:
                CheckStrike(location, summon.BulletIdent);
                break;
            case BulletChangeBulletParams change:
                CheckBulletExists(location, change.BulletIdent);
                break;
            case BulletSummonEntityParams summon:
                CheckUnitExists(location, summon.UnitIdent);
                break;
            case BulletPlayEffectParams effect:
                output.RequireAddress(effect.EffectName, location);
                break;
            case BulletPlaySoundParams sound:
                output.RequireAddress(sound.SoundName, location);
                break;
            case BulletPlayLaserEffectParams beam:
                foreach (var effect in new[] { beam.LineEffect, beam.StartEffect, beam.EndEffect }) output.RequireAddress(effect, location);
                break;
        }
    }

    /// <summary>Whether a bullet sends itself out again, directly or through others, without having to hit anything.</summary>
    private bool Repeats(BulletConfig bullet, HashSet<int> visited)
    {
        // An ident already on the path closes a loop. If bullet 1 sends 2 at its start and 2 sends
        // 1 when destroyed, the path grows to {1, 2}, and adding 1 again fails, which gives true.
        if (!visited.Add(bullet.Ident)) return true;
        // Follows only rules with an event that occurs without a hit, and ignores their
        // conditions, so a loop that a condition would stop is reported too. Ids of missing
        // bullets are dropped here, since CheckAction reports them.
        var followers =
            from rule in bullet.LogicItems
            where rule.Events.Exists(trigger => trigger is BulletInitEvent or BulletStartEvent or BulletCreateEvent or BulletDestroyEvent)
            from action in rule.Actions
            let next = (action as BulletSummonBulletParams)?.BulletIdent ?? (action as BulletChangeBulletParams)?.BulletIdent
            where next is not null && book.Bullets.ContainsKey(next.Value)
            select book.Bullets[next.Value];
        // Each branch gets its own copy of the path. With a shared set, two followers that both
        // send the same third bullet would look like a loop.
        return followers.Any(follower => Repeats(follower, [.. visited]));
    }

    /// <summary>
    /// A definition without groups passes, as buffs that only change attributes have none.
    /// </summary>
    private void CheckRules(string location, LogicDefinition logic)
    {
        foreach (var group in logic.Groups)
        {
            Require(group.Actions.Count > 0, location, "has a rule that does nothing");
            foreach (var condition in group.Conditions)
            {
                if (condition is CheckBuffCondition held) CheckBuffExists(location, held.BuffIdent);
                if (condition is CheckBulletIdentCondition hit) CheckBulletExists(location, hit.BulletIdent);
            }
            foreach (var action in group.Actions) CheckAction(location, action);
        }
    }

    private void CheckAction(string location, BuffActionParams action)
    {
        switch (action)
        {
            case AddBuffActionParams buff:
                CheckBuffExists(location, buff.BuffIdent, buff.Level);
                break;
            case AddRangeBuffActionParams buff:
                CheckBuffExists(location, buff.BuffIdent, buff.Level);
                break;
            case RemoveBuffActionParams buff:
                CheckBuffExists(location, buff.BuffIdent);
                break;
            case SummonBulletActionParams bullet:
                CheckStrike(location, bullet.BulletIdent);
                break;
            case RemoveBulletActionParams bullet:
                CheckBulletExists(location, bullet.BulletIdent);
                break;
            case SummonEntityActionParams summon:
                CheckUnitExists(location, summon.UnitIdent);
                break;
            case PlayEffectActionParams effect:
                output.RequireAddress(effect.EffectName, location);
                break;
            case PlaySoundActionParams sound:
                output.RequireAddress(sound.SoundName, location);
                break;
        }
    }

    private void CheckBuff(string location, BuffConfig buff)
    {
        // The rule is a list whose first number tells its kind; only for OfBullet is the second
        // one a bullet's id.
        if (buff.DamageBonusRule is [BuffConfig.OfBullet, var bullet, ..]) CheckBulletExists(location, bullet);
        var isLasting = buff.BuffType == (int)EBuffType.Keep && buff.Interval == 0;
        // A name that is no member of EPA throws here and stops the packing instead of being
        // reported as a fault.
        foreach (var attribute in buff.AttributeNames.Select(Enum.Parse<EPA>))
        {
            // Relies on the numeric order of EPA: a lasting attribute must be declared before
            // FirstInstantAttribute, or be named here as an exception.
            var canLast = attribute < FirstInstantAttribute || attribute is EPA.Fog or EPA.Snow;
            Require(!isLasting || canLast, location, $"lasts, but {attribute} takes effect at once");
        }

        // The game has a rule for each of these buffs. Their values are the id and the level of the buff that they give.
        if (buff.Id is SavedByTheWind or Tailwind or ColdBones or CausticSmoke or WarmHands)
            CheckBuffExists(location, buff.AttributeValues[0], buff.AttributeValues[1]);
        // Contains all the buffs of the condition above and more. A buff added there belongs here
        // too, or attribute names beside its id and level would go unnoticed.
        Require(buff.Id is not (SavedByTheWind or Tailwind or Brittle or ColdBones or CausticSmoke or WarmHands or Heat or Venom
                or SaltInTheWound or KeenEye or QuickWit or GiantHunter or FirstBite or Thunderstroke)
            || buff.AttributeNames is [], location, "has a rule of its own: its values are no attributes");
    }

    private void CheckTrees()
    {
        foreach (var file in Directory.EnumerateFiles(Path.Combine(output.Source, "../Trees"), "*.json"))
        {
            var name = Path.GetFileNameWithoutExtension(file);
            var text = File.ReadAllText(file);
            // The trees are searched as plain text, and each buff is looked up at level 1.
            foreach (Match buff in BuffPattern().Matches(text)) CheckBuffExists(file, int.Parse(buff.Groups[1].Value));
            if (text.Contains("\"OnPauseSpawn\"")) CheckStopsSpawning(file, $"tree/{name}");
            // The equality works both ways: hero_team must contain OnRevive, and every other hero
            // tree must not.
            if (name.StartsWith("hero_", StringComparison.Ordinal))
                Require(
                    text.Contains("\"OnRevive\"") == (name == "hero_team"),
                    file, "OnRevive belongs in the tree hero_team and in no other: where heroes revive by themselves, no side of an arena can lose");
        }
    }

    /// <summary>Finds units whose behaviour tree stops the spawning of monsters, in stages that do not resume it after the unit has died.</summary>
    private void CheckStopsSpawning(string file, string tree)
    {
        foreach (var level in tables.Rows<LevelGenConfig>().Values)
        {
            // Only the first room decides the type of the stage. If it is not found, the stage is
            // skipped.
            var room = tables.Rows<LevelSetupConfig>().GetValueOrDefault(level.RoomLevelIds.FirstOrDefault());
            if (room?.LevelType is null or (int)ELevelType.PveSurvival or (int)ELevelType.PveChallenge) continue;
            foreach (var unit in level.BossList.Concat(level.EliteList))
                Require(
                    tables.Rows<UnitConfig>()[unit.UnitId].TreePath != tree,
                    file, $"stops the spawning of monsters, also in stage {level.LevelGenId}, where nothing resumes it");
        }
    }

    /// <summary>
    /// Group 1 holds the digits of the id. Spaces are allowed only after the colon, so trees
    /// written in another layout would escape the check.
    /// </summary>
    [GeneratedRegex("\"BuffIdent\": *(\\d+)")]
    private static partial Regex BuffPattern();
}
