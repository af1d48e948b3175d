/*
 * Checks what a battle shows and plays: effects, dropped items, sounds, music, warning marks and
 * unit models, with regard to whose time they follow and when they go back to their pools. The
 * constructor turns headless mode off and spawns one monster with a model, which many of the tests
 * use; Dispose turns it on again. Content arrives some time after it is asked for, so tests call
 * WaitFor before they look at models, sparks or voices. After that they let exact spans of battle
 * time pass and compare.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Effects, sounds, warnings and models of a battle.</summary>
public sealed class ScenePoolTests : IDisposable
{
    private const int Monster = BattleFixture.Monster;

    private readonly BattleFixture battle = new();
    private readonly BattleEntity unit;

    public ScenePoolTests()
    {
        // Headless mode has to be off before the unit is spawned, since its model is requested
        // from then on.
        Host.Headless = false;
        battle.Define(new UnitConfig { Id = Monster, ActionSetId = 1, ActionGroup = 1, UnitType = 2, Radius = 0.5f, ModelAsset = "model/figure", ModelScale = 2 });
        battle.Define(BattleFixture.Hero, EUnitType.PLAYER);
        // With a yaw of 90 degrees the unit looks along +X, so an offset of one unit forward from
        // (3, 0, 0) ends at (4, 0, 0). Several tests below expect that point.
        unit = battle.Spawn(Monster, new Vector3(3, 0, 0), yaw: 90);
    }

    public void Dispose()
    {
        // The switch is static and would otherwise stay off for tests that run later.
        Host.Headless = true;
        battle.Dispose();
    }

    /// <summary>
    /// Counts the voices in the mixer, which is what can be heard, and not the objects in the sound
    /// pool.
    /// </summary>
    private static int PlayingSounds => SoundMixer.Main.Voices.Count;

    [Fact]
    public void An_effect_follows_its_unit_slows_down_with_it_and_is_pooled()
    {
        var effects = FxPoolManager.Instance;
        var loose = effects.Spawn("fx/hit/fire", default, Quaternion.Identity);
        var bound = effects.Spawn("fx/hit/fire", unit, unit.Root, EEffectFollowType.PosAndRot, Vector3.UnitZ);
        Assert.Equal(0, Vector3.Distance(new Vector3(4, 0, 0), bound.Transform.Position), 2);
        // The stun of 2 s holds back the bound effect together with its unit. After one more
        // second the loose effect has burnt out, while the bound one still has sparks.
        unit.ActionControl!.SetHitStun(2, scaled: false);
        WaitFor(() => Sparks(loose) > 0);
        battle.Run(1);
        Assert.Equal(0, Sparks(loose));
        Assert.NotEqual(0, Sparks(bound));

        effects.Despawn(bound, 0.5f);
        // The unit moves away after the despawn was ordered. The effect must stay at x = 4 and
        // fade there, as it no longer follows.
        unit.SetPosition(default);
        battle.Run(0.4f);
        Assert.Equal(4, bound.Transform.Position.X, 3);
        // At 0.4 s of the 0.5 s delay the effect is not free yet, so the pool hands out another
        // one. After 0.6 s it is free and comes back as the same object.
        Assert.NotSame(bound, effects.Spawn("fx/hit/fire", default, Quaternion.Identity));
        battle.Run(0.2f);
        Assert.Equal(0, Sparks(bound));
        Assert.Same(bound, effects.Spawn("fx/hit/fire", default, Quaternion.Identity));
        // An effect taken from the pool must have left the place where unused objects are parked.
        Assert.NotEqual(Parking.Position, bound.Transform.Position);
    }

    /// <summary>
    /// Otherwise snow would fall and gold fly as fast as ever between units that hardly move, and effects would vanish long before their end.
    /// </summary>
    [Fact]
    public void While_the_player_aims_a_dash_effects_and_drops_are_in_slow_motion_too()
    {
        battle.Tables.With(new ItemConfig { Id = ItemIds.Gold, DropScatter = 1, DropSpeedMin = 2, DropSpeedMax = 2 });
        var hero = battle.Spawn(BattleFixture.Hero, new Vector3(20, 0, 0), EUnitCamp.FRIEND);
        LocalPlayerManager.Instance.SetLocalPlayer(hero);
        hero.MakeDashReady();
        BattleInputState.Instance.IsAiming = true;
        battle.Run(BattleFixture.Step);

        // Aiming slows time to a tenth, so the one second below counts as 0.1 s: 10 flakes per
        // second make 1, and gold at speed 2 flies 0.2 units. At full speed there would be about
        // 10 flakes.
        var snow = (ParticleEmitter)new SceneObject("Snow").Add(new ParticleEmitter { Rate = 10, Life = 9 });
        var gold = DropItemPoolManager.Instance.Spawn(ItemIds.Gold, 1, default)!;
        var effects = FxPoolManager.Instance;
        var effect = effects.Spawn("fx/hit/fire", default, Quaternion.Identity);
        effects.Despawn(effect, 0.5f);
        battle.Run(1);
        BattleInputState.Instance.IsAiming = false;
        Assert.InRange(snow.Count, 1, 2);
        Assert.InRange(gold.Transform.Position.Length(), 0.1f, 0.4f);
        // Only 0.1 s of the delay of 0.5 s has passed for the effect, so it cannot be back in the
        // pool.
        Assert.NotSame(effect, effects.Spawn("fx/hit/fire", default, Quaternion.Identity));
    }

    [Fact]
    public void Equal_sounds_are_played_once_and_end_with_their_unit()
    {
        var sounds = AudioPoolManager.Instance;
        Assert.NotNull(sounds.PlaySound3DAtFollow("snd/one", 7));
        Assert.NotNull(sounds.PlaySound("snd/two"));
        // The first "snd/one" is still going on, so the same sound is refused with null although
        // it is asked for without a unit this time.
        Assert.Null(sounds.PlaySound("snd/one"));
        WaitFor(() => PlayingSounds == 2);
        sounds.ClearByIdent(7);
        battle.Run(0.08f);
        Assert.Equal(1, PlayingSounds);
        // Nobody stops the second sound; it ends by itself and frees its voice.
        battle.Run(2.1f);
        Assert.Equal(0, PlayingSounds);

        // The sound is given back before it could start. When its clip arrives later, it must not
        // begin to play.
        var late = sounds.PlaySound("music/one")!;
        late.Despawn();
        battle.Run(0.2f);
        Assert.Equal(0, PlayingSounds);
    }

    [Fact]
    public void Music_fades_over_to_the_next_piece()
    {
        var sounds = AudioPoolManager.Instance;
        sounds.PlayMusic("music/one");
        WaitFor(() => PlayingSounds == 1);
        battle.Run(0.4f);
        // Asking for the piece that is already playing must not start a second voice.
        sounds.PlayMusic("music/one");
        battle.Run(0.4f);
        Assert.Equal(1, PlayingSounds);
        sounds.PlayMusic("music/two");
        WaitFor(() => PlayingSounds == 2);
        sounds.PlayMusic("music/three");
        // Clearing the pools in the middle of a fade must not cut off the music: the third piece
        // still comes in, and after the fade it is left alone at full volume.
        ScenePools.Clear();
        WaitFor(() => PlayingSounds == 2);
        battle.Run(2);
        var voice = Assert.Single(SoundMixer.Main.Voices);
        Assert.EndsWith("three.wav", voice.Clip.File);
        Assert.Equal(1, voice.Volume);
        sounds.IsMusicMuted = true;
        // While muted, the piece is only remembered. That is why it can start below without
        // another call of PlayMusic.
        sounds.PlayMusic("music/three");
        battle.Run(1.2f);
        Assert.Equal(0, PlayingSounds);
        // Music that is switched on again starts at once, and not only on the next map.
        sounds.IsMusicMuted = false;
        WaitFor(() => PlayingSounds == 1);
    }

    [Theory]
    [InlineData(1000, 0.48f, false)]
    [InlineData(1000, 1.04f, true)]
    [InlineData(500, 1.04f, false)]
    [InlineData(500, 2.08f, true)]
    public void Warnings_grow_with_the_attack_speed_of_their_unit(int attackSpeed, float seconds, bool isOver)
    {
        // The attribute takes a difference from the normal 1000, so a row with 500 passes -500.
        unit.ChangeAttribute(EPA.AttackSpeed, attackSpeed - 1000);
        unit.OnBuffsChanged();
        var warnings = WarningPoolManager.Instance;
        warnings.SpawnSphere(unit.ServerIdent, 2, Vector3.UnitZ, 1, EEffectFollowType.Pos);
        // No unit belongs to this ident. Its warning must not disturb the one under test.
        warnings.SpawnSphere(12345, 2, default, 1, EEffectFollowType.Pos);
        var mark = Scenes.Named("pool/warning-sphere")!.GetAll<WarningSphereItem>()[0];
        battle.Run(seconds);
        Assert.Equal(!isOver, mark.Object.Active);
        if (isOver) return;
        // The mark reaches its radius of 2 after one second at normal speed. 0.48 s at 1000 give
        // 0.96, and 1.04 s at 500 count as 0.52 s and give 1.04.
        Assert.Equal(2 * seconds * attackSpeed / 1000, mark.DiscAnim.Radius, 2);
        Assert.Equal(0, Vector3.Distance(new Vector3(4, 0, 0), mark.Transform.Position), 2);
        warnings.ClearByIdent(unit.ServerIdent);
        battle.Run(0.04f);
        Assert.False(mark.Object.Active);
    }

    [Fact]
    public void The_warning_of_a_thrown_bullet_stays_when_its_caster_dies()
    {
        // The caster attacks at double speed, so a mark that followed his speed would be over
        // after 0.5 s. This one keeps its full second: it is there at 0.9 s and gone at 1.1 s. Its
        // position is a place in the world and not an offset from the caster at x = 3.
        unit.ChangeAttribute(EPA.AttackSpeed, 1000);
        unit.OnBuffsChanged();
        WarningPoolManager.Instance.SpawnSphere(unit.ServerIdent, 2, new Vector3(0, 0, 5), 1, EEffectFollowType.Once);
        var mark = Scenes.Named("pool/warning-sphere")!.GetAll<WarningSphereItem>()[0];
        unit.Die();
        battle.Run(0.9f);
        Assert.True(mark.Object.Active);
        Assert.Equal(new Vector3(0, 0, 5), mark.Transform.Position);
        battle.Run(0.2f);
        Assert.False(mark.Object.Active);
    }

    [Fact]
    public void A_loaded_model_gives_its_unit_the_points_for_effects()
    {
        WaitFor(() => unit.Model!.GetModel() is not null);
        // The point includes the unit's place, its quarter turn and the model scale of 2. The
        // figure has no point for the left hand, so the unit's root stands in for it.
        Assert.Equal(0, Vector3.Distance(new Vector3(3, 2, 1), unit.DummyPoints!.GetDummyPoint(EDummySlotType.Head).Position), 2);
        Assert.Same(unit.Root, unit.DummyPoints.GetDummyPoint(EDummySlotType.LeftHand));
        var model = unit.Model!.GetModel();
        CombatRules.DespawnUnit(unit.ServerIdent);
        battle.Run(0.04f);

        var next = battle.Spawn(Monster);
        // The new unit has no model in its first moment and must answer with its root. A step
        // later it has the model of the despawned unit, and the head is found again.
        Assert.Same(next.Root, next.DummyPoints!.GetDummyPoint(EDummySlotType.Head));
        battle.Run(0.04f);
        Assert.Same(model, next.Model!.GetModel());
        Assert.Equal(2, next.DummyPoints.GetDummyPoint(EDummySlotType.Head).Position.Y, 3);
    }

    [Fact]
    public void A_rising_model_stops_during_a_pause_and_stands_on_the_ground_for_its_next_unit()
    {
        WaitFor(() => unit.Model!.GetModel() is not null);
        unit.Model!.PlayRiseTween();
        battle.Run(0.12f);
        var height = unit.Model.GetModel()!.Transform.Position.Y;
        BaseLevel.Instance!.SetPaused(true);
        battle.Run(1);
        Assert.Equal(height, unit.Model.GetModel()!.Transform.Position.Y);
        BaseLevel.Instance.SetPaused(false);
        // A config without a model takes the figure from the unit while it is still in the air.
        // The next unit must not inherit that height.
        unit.Model.SetModel(new UnitConfig());
        var next = battle.Spawn(Monster);
        battle.Run(1);
        Assert.Equal(0, next.Model!.GetModel()!.Transform.Position.Y, 3);
    }

    /// <summary>A called hero's skill slows down all others: who has been thrown up must not land long before he can act again.</summary>
    [Fact]
    public void A_thrown_model_falls_in_the_time_of_its_unit()
    {
        WaitFor(() => unit.Model!.GetModel() is not null);
        unit.Model!.PlayRiseTween();
        battle.Run(0.48f);
        // The stun of 1 s stops the model in the air. It still hangs there after 0.8 s; of the
        // next 0.8 s the stun takes 0.2, and the other 0.6 bring it to the ground.
        unit.ActionControl!.SetHitStun(1, scaled: false);
        battle.Run(0.8f);
        Assert.InRange(unit.Model.GetModel()!.Transform.Position.Y, 2.3f, 2.5f);
        battle.Run(0.8f);
        Assert.Equal(0, unit.Model.GetModel()!.Transform.Position.Y);
    }

    [Fact]
    public void Hits_in_quick_succession_flash_once_and_frost_hides_fire()
    {
        WaitFor(() => unit.Model!.GetModel() is not null);
        unit.SetShown(true);
        var shown = unit.Model!.GetRenderers()[0];
        unit.RaiseHurt();
        battle.Run(0.24f);
        var halfFaded = shown.Applied![RenderValues.Flash].X;
        Assert.InRange(halfFaded, 0.1f, 0.9f);
        // A second hit during the flash must not start it again: the value goes on falling from
        // where it was.
        unit.RaiseHurt();
        battle.Run(0.04f);
        Assert.InRange(shown.Applied[RenderValues.Flash].X, 0.01f, halfFaded);
        battle.Run(0.4f);
        Assert.Equal(0, shown.Applied[RenderValues.Flash].X);

        battle.Tables.With(
            new BuffConfig { Id = 1, Level = 1, BuffType = 1, EffectType = (int)EBuffEffectType.Burn },
            new BuffConfig { Id = 2, Level = 1, BuffType = 1, EffectType = (int)EBuffEffectType.Freeze });
        // No time passes between these calls, so the tint has to change within AddBuff and EndBuff
        // themselves. When the frost ends, the burn is still active and its colour returns.
        unit.Buffs!.AddBuff(1, 1, 0);
        var fire = shown.Applied[RenderValues.Tint];
        unit.Buffs.AddBuff(2, 1, 0);
        var frost = shown.Applied[RenderValues.Tint];
        unit.Buffs.EndBuff(2);
        Assert.Equal((1, 0, fire), (fire.X, frost.X, shown.Applied[RenderValues.Tint]));
    }

    private static int Sparks(FxItem effect) => effect.Object.GetAll<ParticleEmitter>().Sum(emitter => emitter.Count);

    private static void WaitFor(Func<bool> condition)
    {
        // Small steps of 0.004 s keep the battle from running far ahead while content loads: 100
        // tries add at most 0.4 s. The condition is asked once more at the end, so it must not
        // change anything.
        for (var tries = 0; tries < 100 && !condition(); tries++) TestContent.Step(0.004f);
        Assert.True(condition());
    }
}
