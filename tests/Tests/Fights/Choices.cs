/*
 * Builds groups of named trials, each of which turns a seed into four figures from one simulated
 * fight. A trial differs from the others of its group by a hook: one kind changes the player's
 * data before its rows are resolved, the other changes the hero once he stands in the arena.
 * Nothing is simulated until the function inside a trial is called. That function then sets up its
 * own fixture and player, so no state passes from one trial to the next through this class.
 */
using Client;
using Content;
using Core;
using Data;
using Engine;
using Server;

namespace Tests;

/// <summary>
/// Measures what a card, hero, pet or attribute changes for a hero who is steered like a beginner's against a crowd: damage dealt and taken a second, the
/// average percentage of health that he lacks, and enemies killed.
/// </summary>
/// <param name="isGrown">Whether the player has played for some weeks.</param>
internal sealed class Choices(bool isGrown)
{
    private const float Seconds = 40;

    private const int DefaultHero = HeroIds.Ember, MaxFoes = 16;

    /// <summary>Stages that a new player, and one of some weeks, can only just win.</summary>
    private static readonly int StageOfNew = StageIds.OnMap(1, 6), StageOfGrown = StageIds.FirstDifficult;

    /// <summary>
    /// The kinds whose lines are added up after a fight. A kind that the crowd contains but this
    /// list lacks would be missing from the damage dealt and the kills.
    /// </summary>
    private static readonly int[] Foes = [UnitIds.Sporeling, UnitIds.Flit, UnitIds.Tusker, UnitIds.Twang, UnitIds.Imp, UnitIds.Brute];

    /// <summary>
    /// Each group starts with an unnamed trial: the default hero without a change or, among the
    /// heroes, the first in the list. A card gets a level 3 trial only if it has at least three
    /// values.
    /// </summary>
    public IEnumerable<Trial> Of(string group) => group switch
    {
        "cards" =>
        [
            Make(""),
            .. from card in Offered from level in new[] { 1, 3 } where level <= card.Values.Length select Take($"{card.Element} {card.Id} level {level}", level, card),
        ],
        "collect" => [Make(""), .. from element in Enumerable.Range(1, 5) from count in new[] { 2, 4, 6 } select Collect((EElementType)element, count)],
        "heroes" => Heroes.All.Select((hero, i) => Make(i == 0 ? "" : $"{hero} {Heroes.StyleOf(hero)} {Heroes.ElementOf(hero)}", RemoveOtherHeroes, hero: hero)),
        "pets" => [Make(""), .. from pet in Pets.All from level in new[] { 1, 10, 30 } select Make($"pet {pet.Id} level {level}", player => EquipPet(player, pet.Id, level))],
        "attributes" => [Make(""), .. Enumerable.Range((int)EPA.Health, (int)EPA.MAX - (int)EPA.Health).Select(attribute => Raise((EPA)attribute))],
        _ => throw new ArgumentException($"There is no group {group}", nameof(group)),
    };

    private static IEnumerable<Cards.Card> Offered => Cards.All.Where(card => card.Kind == 1);

    /// <summary>Takes the first cards of one element, each once.</summary>
    private Trial Collect(EElementType element, int count) =>
        Take($"{element} x {count}", 1, [.. Offered.Where(card => card.Element == element).Take(count)]);

    private Trial Take(string name, int times, params Cards.Card[] cards) => Make(name, begin: hero =>
    {
        foreach (var card in cards)
        {
            // A card rises by being applied again, so level 3 means three calls.
            for (var i = 0; i < times; i++) hero.BattleCards!.ApplyCard(card.Id, fromPick: true);
        }
    });

    /// <summary>Raises an attribute by 30 %, by 300 if it is itself a share per mille, or by 1 if it counts something.</summary>
    private Trial Raise(EPA attribute) => Make($"{attribute}", begin: hero =>
    {
        // The choice rests on the order of the enum: a member inside these two ranges gets the
        // amount as the second argument, any other as the third, where 300 means 30 %. A new
        // member falls on one side or the other by its position.
        var isPlain = attribute is <= EPA.ElementShield or (>= EPA.MoveSpeed and <= EPA.WindDamage);
        var more = attribute is EPA.BulletPassCount or EPA.BulletLaunchCount ? 1 : 300;
        hero.Buffs!.ApplyAttributeEffect(attribute, isPlain ? more : 0, isPlain ? 0 : more, ECombatResult.NONE, hero.ServerIdent, false);
    });

    private static void RemoveOtherHeroes(PlayerData player)
    {
        var bag = player.DevelopmentData.PackageData;
        // The measured hero is already set as the player's hero at this point, so he stays. The
        // array is complete before the first removal, because the loop changes the bag that the
        // heroes come from.
        foreach (var other in bag.GetHeroes().Where(hero => hero.ConfigId != player.UserAttributes.HeroId).ToArray()) bag.Items.Remove(other.Id);
    }

    private static void EquipPet(PlayerData player, int pet, int level)
    {
        // All pets were taken off when the player was made, so this one is the only one equipped.
        var bag = player.DevelopmentData.PackageData;
        if (bag.GetItemByConfigId(pet) is null) ResourceRules.AddItem(player, pet, 1);
        bag.GetItemByConfigId(pet)!.EquipExt.EquipState = 1;
        bag.GetItemByConfigId(pet)!.EquipExt.Level = level;
    }

    /// <summary>
    /// The order matters: the fixture loads the tables that the player's data relies on, and the
    /// hook must run before the rows are resolved and the player is handed to the manager.
    /// </summary>
    private Trial Make(string name, Action<PlayerData>? prepare = null, Action<PlayerUnit>? begin = null, int hero = DefaultHero) => new(name, seed =>
    {
        using var arena = new ArenaFixture();
        CameraManager.Instance.Init();
        GameSettings.SetCameraShake(false);
        var player = MakePlayer(hero);
        prepare?.Invoke(player);
        player.ResolveRows();
        PlayerManager.Instance.SetPlayerData(player);
        Rand.Seed(seed);
        return Fight(player, seed, begin);
    });

    private PlayerData MakePlayer(int hero)
    {
        // The fixed seed gives each trial the same player; the trial's own seed affects just the
        // fight.
        var player = PlayerFactory.Make(1, "", isGrown, new Rand(1)).Player;
        GiveHero(player, hero);
        foreach (var pet in player.DevelopmentData.PackageData.GetPets()) pet.EquipExt.EquipState = 0;
        player.UserAttributes.HeroId = hero;
        return player;
    }

    /// <summary>Gives the player a hero of the same level as his first one.</summary>
    internal static void GiveHero(PlayerData player, int hero)
    {
        var bag = player.DevelopmentData.PackageData;
        if (bag.GetItemByConfigId(hero) is not null) return;
        ResourceRules.AddItem(player, hero, 1);
        // The default hero must be in the bag, as his level is the one copied. A hero whom the
        // player already owns keeps his own level.
        bag.GetItemByConfigId(hero)!.EquipExt.Level = bag.GetItemByConfigId(DefaultHero)!.EquipExt.Level;
    }

    private float[] Fight(PlayerData player, int seed, Action<PlayerUnit>? begin)
    {
        var id = player.UserAttributes.HeroId;
        // The crowd is an iterator, so its draws happen inside this call, after it has seeded the
        // random numbers.
        var level = ArenaLevel.Open(isGrown ? StageOfGrown : StageOfNew, seed, [new Contender(id, 0, player)], Crowd());
        level.MaxEnemies = MaxFoes;
        // Contenders enter during an update, so there is no local hero to change or steer before
        // this short run.
        level.Run(0.1f);
        var hero = LocalPlayerManager.Instance.LocalPlayer!;
        begin?.Invoke(hero);
        var steering = new Beginner();
        var missing = 0f;
        var steps = 0;
        // Stepping the host directly keeps the fight going while no enemy is left, where Run would
        // stop. It ends early if the hero dies.
        for (; level.GetElapsedTime() < Seconds && !hero.IsDead; steps++)
        {
            Host.Step(Clock.FixedStep);
            // Cards that the hero earns on the way are discarded, because they would blur the comparison.
            while (hero.BattleCards is { PendingPicks: > 0 } cards) cards.ConsumePick();
            steering.Play(level.GetElapsedTime());
            // With 750 of 1000 health this adds 25; dividing by the steps later gives the average.
            missing += 100 - 100f * hero.GetAttribute(EPA.CurrentHealth) / hero.GetAttribute(EPA.Health);
        }
        var time = level.GetElapsedTime();
        var victims = Foes.Select(foe => level.Report[ETeam.Red, foe]).ToArray();
        // Damage dealt is what the foes have taken, so hits by pets and called heroes count too,
        // whereas damage taken covers the measured hero's kind alone. Both are divided by the time
        // really fought, so an early death does not dilute them; the kills remain a plain count.
        return [victims.Sum(foe => foe.Taken) / time, level.Report[ETeam.Blue, id].Taken / time, missing / steps, victims.Sum(foe => foe.Died)];
    }

    private static IEnumerable<Contender> Crowd()
    {
        for (var time = 0f; time < Seconds; time += 0.15f)
        {
            var draw = RandomUtil.Range(0, 10);
            // Of the ten possible draws, five give a Sporeling, two a Flit, and one each a Tusker,
            // a Twang and an Imp.
            yield return new Contender(draw switch { < 5 => UnitIds.Sporeling, < 7 => UnitIds.Flit, 7 => UnitIds.Tusker, 8 => UnitIds.Twang, _ => UnitIds.Imp }, time);
        }
        // These come out of order, but the level sorts by second. It looks just at the head of its
        // queue, so the brute due at second 8 has some 54 others before it and comes later if the
        // limit of living foes holds them up.
        foreach (var second in new[] { 8, 24 }) yield return new Contender(UnitIds.Brute, second);
    }
}
