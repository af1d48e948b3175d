/*
 * Checks what a hero has with him in a battle by running short simulated battles and reading the
 * state afterwards. The constructor gives five heroes, a monster and two pets their actions and
 * items. A test then adds its own table rows and fills the player's package, spawns through
 * SpawnHero or SpawnFighter, advances time with battle.Run and asserts. Whatever the spawn reads,
 * such as items, pets or hero level, is set before it. The level, the drop pool and the local
 * player are reached through static instances, so the fixture is disposed after each test.
 */
using Client;
using Data;
using Engine;
using Xunit;
using EventHandler = Client.EventHandler;

namespace Tests;

/// <summary>What a player's hero brings into a battle: other heroes to call, cards, pets, and drops that he collects.</summary>
public sealed class HeroKitTests : IDisposable
{
    /// <summary>
    /// Coins and Heart get scatter and speeds in the constructor, so they fly when they are
    /// dropped. Crystal gets none.
    /// </summary>
    private const int MainHero = 1000, Monster = BattleFixture.Monster, Pet = 10000, Coins = 1, Heart = 150, Crystal = 2880, Fire = (int)EElementType.FIRE;

    /// <summary>
    /// Five heroes are more than the three on offer at a time, so the tests can see who moves up
    /// when one is called.
    /// </summary>
    private static readonly int[] Heroes = [1000, 1010, 1020, 1030, 1040];

    private readonly BattleFixture battle = new();
    /// <summary>
    /// Cards collect here because AddCard hands the whole list to the tables again with every call.
    /// </summary>
    private readonly List<MagicConfig> cards = [];
    private readonly List<BuffConfig> buffs = [];
    private readonly PlayerData player = new() { UserId = 5, UserAttributes = new UserAttributes { HeroId = MainHero, Name = "Ada" } };

    public HeroKitTests()
    {
        // The skill lasts 0.4 s and forbids dashing until its event at 0.7. That is a share of the
        // action, not seconds, so dashing is allowed again after about 0.28 s.
        var skill = BattleFixture.FreeAction("Skill1", loop: false);
        skill.ActionStatus = EActionStatus.Skill;
        skill.Length = 0.4f;
        skill.Transitions = [BattleFixture.AtEnd(1)];
        skill.CanDash = false;
        skill.Events = [BattleFixture.Event(0.7f, new StatusOnEventParams { Status = EStatusName.CanDash })];
        var knockUp = BattleFixture.FreeAction("KnockUp", loop: false);
        knockUp.ActionStatus = EActionStatus.Knock_Up;
        knockUp.Length = 0.4f;
        knockUp.Transitions = [BattleFixture.AtEnd(2)];
        var dash = new ActionDefinition { StateName = "Rush", Length = 0.4f, ActionStatus = EActionStatus.Roll, Transitions = [BattleFixture.AtEnd(1)] };
        // Every hero gets the same three actions, so timings in the tests hold for whichever hero
        // is called.
        foreach (var hero in Heroes) battle.Define(hero, EUnitType.PLAYER, skill, knockUp, dash);
        battle.Define(Monster, EUnitType.MONSTER);
        battle.Define(Pet, EUnitType.PET);
        battle.Define(Pet + 10, EUnitType.PET);
        // Lowest and highest drop speeds are equal, which keeps chance out of how fast a drop
        // starts. The only skill row belongs to MainHero.
        battle.Tables
            .With([.. Heroes.Select(id => new ItemConfig { Id = id, MainType = (int)EItemMain.HERO, StackLimit = 1 }),
                new ItemConfig { Id = Pet, MainType = (int)EItemMain.PET, StackLimit = 1 }, new ItemConfig { Id = Pet + 10, MainType = (int)EItemMain.PET, StackLimit = 1 },
                .. new[] { Coins, Heart }.Select(id => new ItemConfig { Id = id, DropScatter = 1, DropUpSpeedMin = 4, DropUpSpeedMax = 4, DropSpeedMin = 2, DropSpeedMax = 2 }),
                new ItemConfig { Id = Crystal }])
            .With(new SkillConfig { Id = 1, Level = 1, OwnerId = MainHero, SlotGroup = 2, ActionName = "Skill1", Cooldown = 100 });
    }

    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so this runs after each one,
    /// theory rows included.
    /// </summary>
    public void Dispose() => battle.Dispose();

    [Fact]
    public void A_called_hero_casts_his_skill_leaves_and_comes_again_only_after_the_others()
    {
        foreach (var hero in Heroes) ResourceRules.AddItem(player, hero, 1);
        battle.Open<BattleFixture.TestLevel>();
        battle.Run(1);
        var unit = SpawnHero();
        var heroes = unit.HeroSwitch!;
        // Takes someone other than MainHero, so that the change of CurrentHeroId and of the model
        // can be seen later.
        var called = heroes.ActiveHeroes.Find(hero => hero.ConfigId != MainHero)!.ConfigId;
        var others = heroes.ActiveHeroes.ToArray();
        Assert.Equal(3, others.Length);

        Assert.False(heroes.TrySwitchHero(called));
        // Runs past the wait that follows the spawn. The refusals from here on come from what the
        // hero is doing: first a knock up, then a dash.
        battle.Run(8.2f);
        unit.ActionControl!.ApplyHitReaction(unit, new BulletConfig { BreakLevel = 99, HitResult = EHitResult.Knock_Up }, default);
        Assert.False(heroes.TrySwitchHero(called));
        // Outlasts the knock up of 0.4 s, so the dash can start.
        battle.Run(0.6f);
        Assert.True(unit.Sprint!.TrySprintForward());
        // He only has to wait for a moment. The buttons would blink at every dash.
        Assert.False(heroes.IsBlocked);
        // Refused only while the dash of 0.4 s runs. After another 0.6 s the same call succeeds.
        Assert.False(heroes.TrySwitchHero(called));
        battle.Run(0.6f);
        Assert.True(heroes.TrySwitchHero(called));
        Assert.Equal((called, called), (heroes.CurrentHeroId, unit.ModelConfig!.Id));
        // The called hero leaves the list at once and another takes the free place, so there are
        // still three.
        Assert.DoesNotContain(heroes.ActiveHeroes, hero => hero.ConfigId == called);
        Assert.Equal(3, heroes.ActiveHeroes.Count);
        Assert.All(heroes.ActiveHeroes, hero => Assert.False(heroes.TrySwitchHero(hero.ConfigId)));

        // The others are ready, but cannot be called before the first one has attacked.
        battle.Run(0.2f);
        Assert.All(heroes.ActiveHeroes, hero => Assert.False(heroes.TrySwitchHero(hero.ConfigId)));

        // One second after the call the skill of 0.4 s is over and MainHero is back without anyone
        // calling him.
        battle.Run(0.8f);
        Assert.Equal((MainHero, EActorState.ActorStateDefault), (heroes.CurrentHeroId, unit.ActorState!.Machine.CurrentState));
        // The first two were on offer before the call and have finished waiting. The third has
        // just moved up and must still wait.
        Assert.Equal([true, true, false], heroes.ActiveHeroes.Select(hero => heroes.CanSwitchHero(hero.ConfigId, NetworkFacade.NowMs)));
        // The shift is in milliseconds. A negative one brings the ready time forward, here far
        // enough for any cooldown.
        heroes.ShiftSwitchTimes(-999_999);
        Assert.True(heroes.TrySwitchHero(heroes.ActiveHeroes[^1].ConfigId));

        // Each hero can be called once before the first one comes again.
        var calledHeroes = new List<int>();
        // Each round gives the last hero 0.8 s to finish, clears the cooldowns and calls the head
        // of the list. Five rounds without a repeat show that whoever was called goes to the back.
        while (calledHeroes.Count < Heroes.Length)
        {
            battle.Run(0.8f);
            heroes.ShiftSwitchTimes(-999_999);
            calledHeroes.Add(heroes.ActiveHeroes[0].ConfigId);
            Assert.True(heroes.TrySwitchHero(calledHeroes[^1]));
        }
        Assert.Distinct(calledHeroes);
    }

    [Fact]
    public void Heroes_who_are_called_in_quick_succession_come_one_after_another()
    {
        foreach (var hero in Heroes) ResourceRules.AddItem(player, hero, 1);
        battle.Open<BattleFixture.TestLevel>();
        battle.Run(1);
        var unit = SpawnHero();
        var heroes = unit.HeroSwitch!;
        var come = new List<int>();
        // Notes who is current at each change. The lists must match exactly, so an event for
        // MainHero's return would make the test fail.
        unit.Subscribe(EntityEvent.ActionOnChangeHero, new EventHandler(() => come.Add(heroes.CurrentHeroId)));
        battle.Run(8.2f);
        // A copy is needed, because the list changes while the heroes come.
        var called = heroes.ActiveHeroes.Select(hero => hero.ConfigId).ToArray();
        // All three requests arrive without any time between them. TrySwitchHero would refuse the
        // later ones, whereas SwitchSoon keeps them until their turn.
        foreach (var hero in called) heroes.SwitchSoon(hero);
        battle.Run(2);
        Assert.Equal(called, come);
    }

    /// <summary>Cards such as Fresh Battery also shorten cooldowns at the start of a battle, when everything is still ready.</summary>
    [Fact]
    public void Shorter_cooldowns_leave_everything_ready_that_is_ready_from_the_start()
    {
        ResourceRules.AddItem(player, MainHero, 1);
        var unit = SpawnHero();
        battle.Run(0.2f);
        // Takes off 500 ms when only 200 ms have passed. Both cooldowns must then read exactly 0
        // and not a negative rest.
        unit.HeroSwitch!.ShiftSwitchTimes(-500);
        unit.Sprint!.ShiftSprintTime(-500);
        Assert.Equal((0, 0), (unit.HeroSwitch.GetCooldownLeft(MainHero), unit.Sprint.GetCooldownLeft()));
    }

    /// <summary>
    /// Two modes have a row on either side of the limit: with a reduction of 500 the wait in
    /// PveSurvival ends between 4.8 and 5.2 s, and without one in TeamPeakArena between 19.8 and
    /// 20.2 s. The TeamBrawl row only shows that 9.8 s is too soon there.
    /// </summary>
    [Theory]
    [InlineData(ELevelType.PveSurvival, 500, 4.8f, false)]
    [InlineData(ELevelType.PveSurvival, 500, 5.2f, true)]
    [InlineData(ELevelType.TeamBrawl, 500, 9.8f, false)]
    [InlineData(ELevelType.TeamPeakArena, 0, 19.8f, false)]
    [InlineData(ELevelType.TeamPeakArena, 0, 20.2f, true)]
    public void Heroes_can_be_called_again_after_their_cooldown(ELevelType mode, int cooldownReduction, float seconds, bool isReady)
    {
        ResourceRules.AddItem(player, MainHero, 1);
        Open(mode);
        // This second shows that the wait begins with the spawn. Counted from the opening of the
        // level, 4.8 s would be 5.8 s, and the first row would find the hero ready.
        battle.Run(1);
        var unit = SpawnHero();
        unit.ChangeAttribute(EPA.CoolDownCoefficient, cooldownReduction);
        // The attribute was set directly and not by a buff, so the unit is told by hand to take it
        // into account.
        unit.OnBuffsChanged();
        battle.Run(seconds);
        Assert.Equal(isReady, unit.HeroSwitch!.CanSwitchHero(MainHero, NetworkFacade.NowMs));
    }

    [Fact]
    public void Heroes_of_the_computer_pick_a_card_at_every_level()
    {
        AddCard(10, levels: 2);
        AddCard(20, element: Fire);
        AddCard(30, element: Fire);
        AddCard(40, unlock: 7);
        AddCard(50, hero: 1010);
        AddCard(60, element: Fire + 1, needs: 1);
        // AddCard only collects the buffs, so they are handed over once all cards are added.
        battle.Tables.With(buffs);
        battle.Open<BattleFixture.TestLevel>();
        var unit = SpawnHero();
        var heroCards = unit.BattleCards!;
        // Kept to count at the end how many cards were really added.
        var firstIdent = heroCards.Cards.NextIdent;

        // The other cards need another hero, a later stage or more cards of their element.
        Assert.Equal([10, 20, 30], heroCards.PickCardOffers(3).Select(card => card.Id).Order());
        // These are 38 level-ups, but the cards on offer have room for only four picks: 10 twice,
        // 20 and 30 once. All reach their highest level, and no pick may stay open.
        for (var level = 2; level < 40; level++) unit.SetLevel(level);
        Assert.Equal((2, 1, 1, 0), (heroCards.GetCardLevel(10), heroCards.GetCardLevel(20), heroCards.GetCardLevel(30), heroCards.PendingPicks));
        // Two cards of the element give its buff level 2.
        Assert.Equal(2, BattleLogic.GetBuffLevel(unit, Fire));
        // With nothing left to offer, Breather fills all three places.
        Assert.Equal([CardIds.Breather, CardIds.Breather, CardIds.Breather], heroCards.PickCardOffers(3).Select(card => card.Id));

        // Card 20 has a single level, so applying it again must change nothing.
        heroCards.ApplyCard(20, fromPick: true);
        Assert.Equal(1, heroCards.GetCardLevel(20));
        // The cards are cleared in the step after the hero has left, hence the short run before
        // the asserts.
        CombatRules.DespawnUnit(unit.ServerIdent);
        battle.Run(BattleFixture.Step);
        Assert.Empty(heroCards.Cards.Cards);
        // The counter is not set back when the cards go. It has risen by four, for 10 twice, 20
        // and 30; the other level-ups and the repeated 20 used no number.
        Assert.Equal((firstIdent + 4, 0), (heroCards.Cards.NextIdent, heroCards.GetElementCount(EElementType.FIRE)));
    }

    /// <summary>
    /// The bounty row can be followed by hand. A hero starts at 1 and gains one for each hero he
    /// defeats, so prey[0] stands at 3 after his two kills. The hunter gains 3 + 1 = 4 from the two
    /// preys and ends at 1 + 2 = 3 himself.
    /// </summary>
    [Theory]
    [InlineData(ELevelType.TeamBrawl, 1002, 1, 0, 0)]
    [InlineData(ELevelType.TeamBounty, 0, 3, 4, 2)]
    [InlineData(ELevelType.TeamCrystal, 0, 1, 0, 2)]
    [InlineData(ELevelType.PveSurvival, 0, 1, 0, 0)]
    public void Kills_count_in_team_modes(ELevelType mode, int score, int bounty, int gained, int levelsGained)
    {
        Open(mode);
        // Each level needs 10,000 experience. The helper's 2 × 2000 stay below that, so he keeps
        // his level and the sum can be read from CurrentExp.
        battle.Tables.With([.. Enumerable.Range(1, 4).Select(level => new AttributeSet { Id = MainHero, Level = level, ExpToNextLevel = 10_000 })]);
        var hunter = SpawnHero();
        var helper = SpawnHero();
        var prey = Enumerable.Range(0, 2).Select(_ => SpawnHero()).ToArray();
        foreach (var unit in prey)
        {
            // Enough health to survive the helper's strike of 1, which only makes him take part in
            // the kill.
            unit.ChangeAttribute(EPA.Health, 1000);
            unit.SetCurrentHealth(1000);
            Strike(helper, unit, 1);
        }
        // Gives prey[0] a higher bounty than prey[1], and only in the mode where that matters.
        for (var i = 0; i < 2 && mode == ELevelType.TeamBounty; i++) Kill(prey[0], battle.Spawn(1010));
        Kill(hunter, prey[0]);
        // What a summoned helper does counts for its master.
        Kill(CombatRules.SpawnUnit(Monster, hunter.ServerIdent, default, 0, ETeam.None, 0)!.Entity!, prey[1]);
        // Monsters must not lengthen the streak: it is 2 after two heroes and two monsters.
        for (var i = 0; i < 2; i++) Kill(hunter, battle.Spawn(Monster));

        var record = hunter.KillRecord!;
        Assert.Equal((score, bounty, gained), (record.Score, record.Bounty, record.BountyGained));
        Assert.Equal((1 + levelsGained, levelsGained * 2000), (hunter.Level, helper.GetAttribute(EPA.CurrentExp)));
        Assert.Equal(mode == ELevelType.PveSurvival ? 0 : 2, record.KillStreak);
        // The hunter's own death ends his streak.
        CombatRules.KillUnit(hunter.ServerIdent);
        Assert.Equal(0, record.KillStreak);
    }

    /// <summary>The windows name the last attacker as the winner, and the one before has helped.</summary>
    [Theory]
    [InlineData(EPA.CurrentHealth, -1000)]
    [InlineData(EPA.Kill, 1000)]
    public void A_hero_who_dies_of_a_buff_was_defeated_by_the_one_who_gave_it(EPA effect, int value)
    {
        Open(ELevelType.TeamBrawl);
        var (giver, striker, victim) = (SpawnHero(), SpawnHero(), SpawnHero());
        victim.ChangeAttribute(EPA.Health, 1000);
        victim.SetCurrentHealth(1000);
        // The giver strikes first and the striker last, so only the buff can make the giver the
        // last attacker again. The two strikes leave 998 health, which an effect of -1000 uses up.
        Strike(giver, victim, 1);
        Strike(striker, victim, 1);
        victim.Buffs!.ApplyAttributeEffect(effect, ratio: 0, value, ECombatResult.DAMAGE, giver.ServerIdent, removing: false);
        Assert.Equal((true, giver, striker), (victim.IsDead, victim.GetLastAttacker(), victim.GetPreviousAttacker()));
    }

    [Fact]
    public void An_assist_counts_also_for_a_summoned_helper_who_has_left_but_not_after_a_revival()
    {
        Open(ELevelType.TeamBrawl);
        var (master, winner, victim) = (SpawnHero(), SpawnHero(), SpawnHero());
        victim.ChangeAttribute(EPA.Health, 1000);
        victim.SetCurrentHealth(1000);
        var helper = CombatRules.SpawnUnit(Monster, master.ServerIdent, default, 0, ETeam.None, 0)!.Entity!;
        Strike(helper, victim, 1);
        // The helper leaves before the victim dies, so the assist must be found without him and go
        // to his master.
        CombatRules.DespawnUnit(helper.ServerIdent);
        Kill(winner, victim);
        Assert.Equal(master, victim.GetPreviousAttacker());

        CombatRules.ReviveUnit(victim.ServerIdent);
        // After the revival only the winner strikes. The earlier helper must be forgotten, and the
        // winner must not count as his own helper.
        Kill(winner, victim);
        Assert.Null(victim.GetPreviousAttacker());
    }

    [Fact]
    public void A_hero_who_dies_drops_his_crystals()
    {
        Open(ELevelType.TeamCrystal);
        var unit = SpawnHero();
        // Four single crystals become four drops at death. The coins stay out of it, as the pool
        // holds exactly four items.
        for (var i = 0; i < 4; i++) unit.KillRecord!.AddStat(Crystal, 1);
        unit.KillRecord!.AddStat(Coins, 2.5f);
        Assert.Equal((4, 2.5f), (unit.KillRecord.Crystals, unit.KillRecord.Stats[Coins]));
        CombatRules.KillUnit(unit.ServerIdent);
        Assert.Equal((4, 0), (DropItemPoolManager.Instance.Items.Count, unit.KillRecord.Crystals));
    }

    [Theory]
    [InlineData(ELevelType.PveSurvival, 1)]
    [InlineData(ELevelType.TeamBrawl, 0)]
    [InlineData(ELevelType.PveIdleBattle, 0)]
    public void Equipped_pets_follow_the_hero_into_some_modes(ELevelType mode, int count)
    {
        ResourceRules.AddItem(player, Pet, 1, isEquipped: true);
        // This pet is owned but not equipped and must stay away, so the count is 1 and not 2.
        ResourceRules.AddItem(player, Pet + 10, 1);
        player.DevelopmentData.PackageData.GetItemByConfigId(Pet)!.EquipExt.Level = 7;
        Open(mode);
        // Adds a row for level 7 to the existing ones. The pet can have 700 damage only if it
        // takes its level from the package.
        battle.Tables.With([.. battle.Levels, new UnitLevelConfig { Id = Pet, Level = 7, Damage = 700 }]);
        var unit = SpawnHero();
        Assert.Equal(count, unit.PetFollower!.Pets.Count);
        foreach (var pet in unit.PetFollower.Pets)
            Assert.Equal((Pet, 7, 700, unit), (pet.UnitConfig!.Id, pet.Level, pet.GetAttribute(EPA.Damage), pet.GetParent()));
    }

    [Fact]
    public void A_chain_of_attacks_can_need_a_card_for_its_next_part()
    {
        AddCard(10);
        // Both blows ask for card 10 at level 1 before the chain goes on. The first leads to the
        // second, and the second ends the chain.
        SkillConfig Blow(int id, int next) => new()
        {
            Id = id, Level = 1, OwnerId = MainHero, SlotGroup = SkillConfig.NormalAttack, ActionName = "Skill1", Cooldown = 100, NextSkillId = next, ChainCondition = [10, 1],
        };
        battle.Tables.With(Blow(1, next: 2), Blow(2, next: 0));
        var unit = SpawnHero();
        int Strike()
        {
            // Lets the blow before, which lasts 0.4 s, come to its end.
            battle.Run(0.6f);
            Assert.True(unit.SkillSlots!.TryCastNormalAttack());
            return unit.SkillSlots.CurrentSkill!.Id;
        }

        // Tuple elements are evaluated from left to right, so these are two blows in a row.
        // Without the card the chain starts again at 1.
        Assert.Equal((1, 1), (Strike(), Strike()));
        unit.BattleCards!.ApplyCard(10, fromPick: true);
        // The last blow was 1, so with the card the chain goes on with 2, ends there, and begins
        // again with 1 and 2.
        Assert.Equal((2, 1, 2), (Strike(), Strike(), Strike()));
    }

    /// <summary>A skill rises with the hero's level, and each of its levels has shots of its own.</summary>
    [Theory]
    [InlineData(9, 0)]
    [InlineData(10, 1)]
    [InlineData(20, 0)]
    public void A_rule_for_one_level_of_a_skill_does_not_run_at_a_higher_one(int heroLevel, int expected)
    {
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Strong));
        // The skill has level 1 from hero level 1, level 2 from 10 and level 3 from 20. The rule
        // below asks for exactly 2, so of the heroes at 9, 10 and 20 only the second gets the
        // buff.
        battle.Tables.With([.. new[] { 1, 10, 20 }.Select((unlock, i) => new SkillConfig { Id = 1, Level = i + 1, OwnerId = MainHero, SlotGroup = 2, UnlockLevel = unlock })]);
        ResourceRules.AddItem(player, MainHero, 1);
        player.DevelopmentData.PackageData.GetItemByConfigId(MainHero)!.EquipExt.Level = heroLevel;
        var unit = SpawnHero();
        battle.Run(BattleFixture.Step);
        // The rule runs when the shot is created, so the buff can be checked right after the spawn
        // without running the battle.
        var shot = new BulletConfig
        {
            Ident = 1, LifeTime = 1000,
            LogicItems =
            [
                new BulletLogicItem
                {
                    Events = [new BulletCreateEvent()], Conditions = [new SkillStarCondition { HeroItemIdent = MainHero, SkillIdent = 1, Count = 2 }],
                    Actions = [new BulletAddBuffParams { BuffIdent = BuffIds.Strong, Level = 1 }],
                },
            ],
        };
        BattleDataLoader.Instance.AddBulletConfig(shot);
        SceneUnitPoolManager.Instance.SpawnBulletEnt(1, unit.ServerIdent, shot, default, Quaternion.Identity, default);
        Assert.Equal(expected, BattleLogic.GetBuffLevel(unit, BuffIds.Strong));
    }

    /// <summary>In slow motion the skill takes longer than its cooldown. It must not begin anew before its end.</summary>
    [Fact]
    public void A_pet_helps_its_master_with_its_skill_however_long_it_takes()
    {
        // The event comes at 0.9 of 0.8 s, so after 0.72 s, while the cooldown is only 100 ms. A
        // skill that began anew after each cooldown would never get as far as the buff.
        battle.Define(Pet + 20, EUnitType.PET, new ActionDefinition
        {
            StateName = "Skill1", ActionStatus = EActionStatus.Attack, Length = 0.8f, Transitions = [BattleFixture.AtEnd(1)],
            Events = [BattleFixture.Event(0.9f, new AddParentBuffEventParams { BuffIdent = BuffIds.Strong, Level = 1 })],
        });
        battle.Tables
            .With(new ItemConfig { Id = Pet + 20, MainType = (int)EItemMain.PET, StackLimit = 1 })
            .With(new SkillConfig { Id = 1, Level = 1, OwnerId = Pet + 20, SlotGroup = SkillConfig.PetSkill, ActionName = "Skill1", Cooldown = 100 });
        battle.DefineBuffs(BattleFixture.LastingBuff(BuffIds.Strong));
        ResourceRules.AddItem(player, Pet + 20, 1, isEquipped: true);
        var unit = SpawnHero();
        // Gives the pet an enemy to use its skill on.
        battle.Spawn(Monster, new Vector3(0, 0, 5)).SetShown(true);
        battle.Run(1.6f);
        // The buff goes to the master and not to the pet that cast the skill.
        Assert.Equal((1, 0), (BattleLogic.GetBuffLevel(unit, BuffIds.Strong), BattleLogic.GetBuffLevel(unit.PetFollower!.Pets[0], BuffIds.Strong)));
    }

    /// <summary>Otherwise a pet that has begun to follow its hero would go on walking, however far away he is.</summary>
    [Fact]
    public void A_pet_that_is_left_far_behind_appears_beside_its_hero()
    {
        const int follower = Pet + 20;
        // Uses the full config because this pet needs a TreePath, the behaviour by which it
        // follows.
        battle.Define(new UnitConfig { Id = follower, ActionSetId = follower, ActionGroup = 1, UnitType = (int)EUnitType.PET, Height = 2, Radius = 0.5f, TreePath = "tree/pet" });
        battle.Tables.With(new ItemConfig { Id = follower, MainType = (int)EItemMain.PET, StackLimit = 1 });
        ResourceRules.AddItem(player, follower, 1, isEquipped: true);
        var unit = SpawnHero();
        // The hero jumps by 25, 10 and then 40, with half a second after each jump. The pet cannot
        // walk the last distance in that time, so it ends within 5 of him only by being moved.
        foreach (var x in new[] { -25, -15, 25 })
        {
            unit.SetPosition(new Vector3(x, 0, 0));
            battle.Run(0.5f);
        }
        Assert.InRange(Vector3.Distance(unit.Transform.Position, unit.PetFollower!.Pets[0].Transform.Position), 0, 5);
    }

    [Theory]
    [InlineData(EAttackHabit.Standing, false)]
    [InlineData(EAttackHabit.Running, true)]
    public void Only_some_heroes_attack_while_they_run(EAttackHabit habit, bool attacks)
    {
        var unit = SpawnFighter(habit);
        unit.SetTarget(battle.Spawn(Monster, new Vector3(0, 0, 5)));
        battle.Run(0.4f);
        // Makes the hero run at the moment of the attack, which is all that separates the two
        // habits here.
        unit.Motor!.InputDirection = Vector3.UnitX;
        AttackHabit.Of(unit).Attack(unit);
        Assert.Equal(attacks, unit.SkillSlots!.CurrentSkill is not null);
    }

    /// <summary>While a player turns round, he holds two opposite keys or none for a moment.</summary>
    [Theory]
    [InlineData(EAttackHabit.Standing, 0.08f, false)]
    [InlineData(EAttackHabit.Standing, 0.24f, true)]
    [InlineData(EAttackHabit.Close, 0.08f, false)]
    [InlineData(EAttackHabit.Close, 0.24f, true)]
    public void Heroes_who_attack_while_standing_ignore_the_short_stop_when_the_player_turns_round(EAttackHabit habit, float seconds, bool attacks)
    {
        var unit = SpawnFighter(habit);
        battle.Spawn(Monster, new Vector3(0, 0, 5)).SetShown(true);
        // The input state moves only the local player, so the hero must be registered before the
        // keys are set.
        LocalPlayerManager.Instance.SetLocalPlayer(unit);
        BattleInputState.Instance.SetMove(Vector2.UnitX);
        battle.Run(0.4f);
        // No key is held for 0.08 s or 0.24 s. The first must pass as turning round, the second as
        // a real stop.
        BattleInputState.Instance.SetMove(default);
        battle.Run(seconds);
        // Without a camera, directions are relative to the hero.
        BattleInputState.Instance.SetMove(-Vector2.UnitY);
        // A blow begun during the long stop lasts 0.4 s and is still running now, so CurrentSkill
        // shows whether there was one.
        battle.Run(0.2f);
        Assert.Equal(attacks, unit.SkillSlots!.CurrentSkill is not null);
    }

    [Theory]
    [InlineData(UnitIds.GoldThief, ItemIds.Gold)]
    [InlineData(UnitIds.GemThief, ItemIds.Gem)]
    public void A_thief_leaves_what_he_has_stolen(int thief, int item)
    {
        battle.Define(thief, EUnitType.MONSTER);
        // The reward of 5 times the LevelScale of 2 gives the expected 10.
        battle.Levels[^1] = new UnitLevelConfig { Id = thief, Level = 1, Health = 1000, RewardValue = 5 };
        battle.Tables.With(new ItemConfig { Id = ItemIds.Gold }, new ItemConfig { Id = ItemIds.Gem }).With(new LevelGenConfig { LevelGenId = 1, MonsterLevel = 1, LevelScale = 2 });
        // The hero must be the first argument, because SpawnHero opens the level that the thief is
        // spawned into.
        Kill(SpawnHero(), battle.Spawn(thief));
        // The loot is one drop with the number 10, not ten drops.
        Assert.Equal([(item, 10)], DropItemPoolManager.Instance.Items.Select(drop => (drop.ItemConfig!.Id, drop.Number)));
    }

    /// <summary>In some modes other heroes fight on the player's side, and must not take his drops.</summary>
    [Theory]
    [InlineData(ELevelType.PveGuard, 1)]
    [InlineData(ELevelType.PveWorldBoss, 1)]
    [InlineData(ELevelType.PveSurvival, 0)]
    public void Allied_heroes_leave_drops_to_the_player(ELevelType mode, int dropsLeft)
    {
        Open(mode);
        // Widens the range so that the drop, one unit away, is surely within reach. What is left
        // then depends on the mode alone.
        SpawnHero().ChangeAttribute(EPA.PickupRange, 400);
        Drop(new Vector3(1, 0, 0));
        battle.Run(4);
        Assert.Equal(dropsLeft, DropItemPoolManager.Instance.Items.Count);
    }

    [Theory]
    [InlineData(9, -1e-6f)] // a rounding error below the ground
    [InlineData(29.9f, 0)]
    public void Drops_of_an_enemy_in_an_obstacle_or_a_wall_stay_on_the_ground(float x, float y)
    {
        BattleFixture.AddBox(Layers.Obstacle, new Vector3(9, 1, 0), new Vector3(2, 2, 2));
        BattleFixture.AddBox(Layers.Wall, new Vector3(31, 2, 0), new Vector3(4, 6, 60));
        // Built after the boxes, so that the map knows them.
        NavigationMap.Build();
        SpawnHero();
        // All ten start inside a box, side by side from -0.5 to 0.4, so that several ways out are
        // tried.
        var drops = Enumerable.Range(0, 10).Select(i => Drop(new Vector3(x, y, i * 0.1f - 0.5f))).ToArray();
        battle.Run(2);
        // Neither falling through the ground nor being thrown high into the air is allowed.
        Assert.All(drops, drop => Assert.InRange(drop.Transform.Position.Y, 0, 2.5f));
    }

    [Fact]
    public void All_drops_reach_a_hero_who_stands_still()
    {
        var unit = SpawnHero();
        // The drops lie from 3 to 7.9 units away. The hero does not move, so they have to come to
        // him.
        for (var i = 0; i < 50; i++) Drop(new Vector3(3 + i * 0.1f, 0, 0));
        unit.Pickup!.CollectAllDrops();
        battle.Run(3);
        Assert.Empty(DropItemPoolManager.Instance.Items);
    }

    [Fact]
    public void A_drop_that_is_reused_from_the_pool_can_be_picked_up()
    {
        var unit = SpawnHero();
        var caught = Drop(Heart, new Vector3(3, 0, 0));
        unit.Pickup!.CollectAllDrops();
        battle.Run(3);
        // A crystal has no starting speed and lies still at once, so only something left over from
        // the caught heart could prevent the pickup.
        var next = Drop(Crystal, new Vector3(1, 0, 0));
        // Makes sure that the pool did hand out the same object, without which the next check
        // would prove nothing.
        Assert.Same(caught, next);
        Assert.True(next.CanPickup(checkVelocity: true));
    }

    [Fact]
    public void Drops_land_first_and_then_fly_to_a_hero_who_is_near()
    {
        var unit = SpawnHero();
        var near = Drop(new Vector3(1, 0, 0));
        var far = Drop(new Vector3(9, 0, 0));
        // A drop that is still flying is refused only when its speed is checked.
        Assert.False(near.CanPickup(checkVelocity: true));
        Assert.True(near.CanPickup(checkVelocity: false));
        battle.Run(3);
        // At rest the speed is exactly zero, the drop lies just above the ground, and the scatter
        // has moved it a little from where it was dropped.
        Assert.Equal(default, far.SimplePhysicSimulate.Velocity);
        Assert.InRange(far.Transform.Position.Y, 0.2f, 0.3f);
        Assert.InRange((far.Transform.Position - new Vector3(9, 0, 0)).Length(), 0.3f, 2);

        unit.ChangeAttribute(EPA.PickupRange, 400);
        battle.Run(1.5f);
        // The wider range reaches the drop at 1 but not the one at 9. The hero has 2 coins because
        // each drop here counts for 2.
        Assert.Equal((1, 2), (DropItemPoolManager.Instance.Items.Count, unit.KillRecord!.Stats[Coins]));

        unit.Pickup!.CollectAllDrops();
        battle.Run(0.1f);
        // A drop on its way to a hero cannot be picked up a second time.
        Assert.False(far.CanPickup(checkVelocity: false));
        // The hero leaves while the drop is flying to him. It must then count as lost instead of
        // staying on its way for ever.
        CombatRules.DespawnUnit(unit.ServerIdent);
        battle.Run(3);
        Assert.True(far.IsLost);
    }

    private static DropItem Drop(Vector3 position) => Drop(Coins, position);

    private static DropItem Drop(int item, Vector3 position) => DropItemPoolManager.Instance.Spawn(item, 2, position)!;

    /// <summary>
    /// The damage is far above any health in these tests, so one strike is enough.
    /// </summary>
    private static void Kill(BattleEntity killer, BattleEntity victim) => Strike(killer, victim, 1_000_000);

    /// <summary>
    /// ResolveHit takes the victim first and the attacker second, the other way round from this
    /// method.
    /// </summary>
    private static void Strike(BattleEntity attacker, BattleEntity victim, int damage) =>
        CombatRules.ResolveHit(victim.ServerIdent, attacker.ServerIdent, damage, ECombatResult.DAMAGE, EAttackType.Attack, EElementType.NONE, 1000, 0, 0);

    private void Open(ELevelType mode)
    {
        // The mode is set once the level is open and before anyone is spawned. SpawnHero finds
        // this level and does not open another.
        battle.Open<BattleFixture.TestLevel>();
        LevelContext.SetupConfig = new LevelSetupConfig { LevelType = (int)mode };
    }

    private BattleEntity SpawnHero()
    {
        // Opens a plain level only if the test has not opened one, so a mode chosen with Open is
        // kept.
        if (GameLevel.Instance is null) battle.Open<BattleFixture.TestLevel>();
        // All heroes from here share the same player data, so items must be added to it before
        // this call.
        return CombatRules.SpawnUnit(MainHero, 0, default, 0, ETeam.None, 0, player)!.Entity!;
    }

    /// <summary>Spawns a hero who has only his normal attack.</summary>
    private BattleEntity SpawnFighter(EAttackHabit habit)
    {
        battle.Define(new UnitConfig
        {
            Id = 1050, ActionSetId = 1050, ActionGroup = 1, TeamActionGroup = 1, UnitType = (int)EUnitType.PLAYER, Height = 2, Radius = 0.5f, AttackHabit = (int)habit,
        });
        // This is the fighter's only skill, so any CurrentSkill in the tests must be his normal
        // attack.
        battle.Tables.With(new SkillConfig { Id = 2, Level = 1, OwnerId = 1050, SlotGroup = SkillConfig.NormalAttack, ActionName = "Skill1", Cooldown = 100 });
        battle.Open<BattleFixture.TestLevel>();
        return battle.Spawn(1050, camp: EUnitCamp.FRIEND);
    }

    /// <summary>Adds a card that can be offered, and the buff of its element.</summary>
    private void AddCard(int id, int levels = 1, int element = 0, int unlock = 0, int hero = 0, int needs = 0)
    {
        // Adds one row for each level, so a card with two levels can be picked twice.
        for (var level = 1; level <= levels; level++)
        {
            cards.Add(new MagicConfig
            {
                Id = id, Level = level, Kind = 1, Weight = 10, Element = element, UnlockStage = unlock, HeroIds = hero == 0 ? [] : [hero],
                RequiredElementCount = needs,
            });
        }
        // The buff level is the position in the list: two Fire cards give Fire levels 1 and 2.
        // Fire cards have to be added before those of other elements, or their levels would not
        // begin at 1.
        if (element > 0) buffs.Add(new BuffConfig { Id = element, Level = buffs.Count + 1, BuffType = (int)EBuffType.Keep });
        // Breather is always included, as it is what is offered once no other card is left.
        battle.Tables.With([.. cards, new MagicConfig { Id = CardIds.Breather, Level = 1 }]);
    }
}
