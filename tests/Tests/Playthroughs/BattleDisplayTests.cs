/*
 * Runs battles with the display switched on and checks what the player sees and how his input is
 * taken. Every test enters a battle through game.Enter or BattleEntry.Start, sets up its situation
 * by direct calls to the combat rules, the input state or the simulated device, lets time pass
 * with game.Run, and then reads windows, camera or hero. Host.Headless is shared by the whole
 * process, so the constructor clears it and Dispose sets it again. The waiting times matter: many
 * checks hold only at a certain moment of an animation, a pause or a cooldown.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>
/// Battles with everything that the player sees: name boxes, damage numbers, and movement between two physics steps. Other playthroughs run without it.
/// </summary>
public sealed class BattleDisplayTests : IDisposable
{
    private readonly BattleRun game = new();

    /// <summary>
    /// Field initializers run before the constructor's body, so the BattleRun is created before the
    /// display is switched on.
    /// </summary>
    public BattleDisplayTests() => Host.Headless = false;

    public void Dispose()
    {
        // Comes first, so that later tests run without display even if ending the game throws.
        Host.Headless = true;
        game.Dispose();
    }

    [Fact]
    public void A_hero_runs_evenly_and_hits_are_shown()
    {
        game.Enter();
        BattleUI.ChooseCards = null;
        game.Run(1);
        var hero = BattleRun.Hero;
        BattleInputState.Instance.SetMove(Vector2.UnitX);
        game.Run(0.1f);
        // Checks single frames, not the average. 0.05 to 0.15 per frame of 1/60 s means 3 to 9
        // units a second. A hero who moved only with the physics steps would stand still in some
        // frames and jump in others, and so leave the range.
        for (var frame = 0; frame < 8; frame++)
        {
            var before = hero.Transform.Position;
            game.Run(1 / 60f);
            Assert.InRange(Vector3.Distance(before, hero.Transform.Position), 0.05f, 0.15f);
        }

        BattleInputState.Instance.SetMove(default);
        CombatRules.SpawnUnit(UnitIds.Brute, 0, hero.Transform.Position + Vector3.UnitZ * 2, 180, ETeam.Red, 1, null)!.Entity!.SetCamp(EUnitCamp.ENEMY);
        // The product for a name box is above 0 only if the box is visible and its health bar is
        // no longer full. The player's own box counts as 0, so it has to be the enemy who was hit,
        // with a damage number showing at the same moment.
        game.RunUntil(() => IsVisible<DamagePopup>(WindowManager.RootDamagePopup, popup => popup.CanvasGroup.Alpha)
            && IsVisible<UnitNameBox>(WindowManager.RootHUD, box => box.IsOfPlayer ? 0 : box.Root.Alpha * box.Visible.Alpha * (1 - box.BarHealth.Value)), "a blow");
        Assert.True(WindowManager.RootHUD.Object.GetAll<UnitNameBox>().Single(box => box.IsOfPlayer).BarPower.Value > 0);
    }

    [Fact]
    public void The_first_battle_shows_how_to_walk_until_the_player_does()
    {
        BattleEntry.Start(BattleRun.WonStage);
        game.AwaitBattle();
        // Keeps the object itself, so that its state can be read again after the arrows have gone.
        var arrows = WindowManager.RootHUD.Object.GetAll<UnitNameBox>().Single(box => box.IsOfPlayer).TooltipA!.Object;
        game.Run(2);
        Assert.True(arrows.Active);
        BattleInputState.Instance.SetMove(Vector2.UnitX);
        game.Run(1.2f);
        Assert.False(arrows.Active);
    }

    [Fact]
    public void The_first_frame_shows_the_hero_with_his_health_and_his_pet()
    {
        GameRun.ChangeBoth(static player =>
        {
            ResourceRules.AddItem(player, PetIds.Kindle, 1);
            player.DevelopmentData.PackageData.GetItemByConfigId(PetIds.Kindle)!.EquipExt.IsEquipped = true;
        });
        BattleEntry.Start(BattleRun.WonStage);
        // No further time runs after this wait. The checks below therefore see the battle as it is
        // when its state first becomes Gameing, and anything that is set up a few frames later
        // fails them.
        game.RunUntil(static () => GameLevel.Instance is { State: ELevelState.Gameing }, "the battle", 60);
        Assert.True(IsVisible<UnitNameBox>(WindowManager.RootHUD, box => box.Root.Alpha * box.Visible.Alpha));
        Assert.True(Vector3.Distance(BattleRun.Hero.Transform.Position, BattleRun.Hero.PetFollower!.Pets[0].Transform.Position) < 5);
    }

    /// <summary>Nothing is updated during the countdown, so all this has to be right when it starts.</summary>
    [Fact]
    public void Before_the_fight_begins_names_are_shown_the_ring_lies_under_the_hero_and_no_dash_is_aimed()
    {
        BattleEntry.Start(StageIds.Bounty);
        game.RunUntil(static () => Window<FightTeamStartWnd>.Exist, "the countdown", 60);
        var hero = BattleRun.Hero.Transform.Position;
        Assert.True(Vector3.Distance(hero, Scenes.First<SelectionControl>()!.Transform.Position) < 0.5f);
        // The aim of the dash is not switched off but kept far from the hero, hence a minimum
        // distance instead of a check for its absence.
        Assert.True(Vector3.Distance(hero, Scenes.First<SkillControl>()!.Transform.Position) > 100);
        Assert.True(IsVisible<UnitNameBox>(WindowManager.RootHUD, box => box.Root.Alpha * box.Visible.Alpha));
    }

    [Fact]
    public void A_called_hero_is_visible_at_once_and_marked_until_he_leaves()
    {
        game.Enter();
        var heroes = BattleRun.Hero.HeroSwitch!;
        var main = heroes.CurrentHeroId;
        // The condition itself makes the call: it is tried again until the switch succeeds, and
        // not while content is still loading. The model is checked directly afterwards, without
        // another frame.
        game.RunUntil(() => !ContentStore.IsBusy && heroes.TrySwitchHero(heroes.ActiveHeroes.Find(hero => hero.ConfigId != main)!.ConfigId), "a hero who has rested", 20);
        Assert.NotNull(BattleRun.Hero.Model!.GetModel());
        game.RunUntil(() => heroes.CurrentHeroId == main, "the end of his visit");
        game.Run(0.2f);
        // Checks both directions: the main hero's button is marked, and no other button is.
        Assert.All(Window<FightControlWnd>.Instance!.Object.GetAll<CharacterItem>(), item => Assert.Equal(item.HeroId == main, item.ImageSelected.Object.Active));
    }

    /// <summary>The second hero has to wait until the first one has struck. Meanwhile the buttons already show other heroes.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, 0)]
    public void Two_quick_taps_call_the_heroes_whom_the_player_has_seen(int first, int second)
    {
        GameRun.ChangeBoth(player =>
        {
            foreach (var hero in (int[])[HeroIds.Thistle, HeroIds.Zephyr, HeroIds.Blaze]) ResourceRules.AddItem(player, hero, 1);
        });
        game.Enter();
        var heroes = BattleRun.Hero.HeroSwitch!;
        // Shifts the switch times far into the past, so that no cooldown stands in the way of the
        // two taps.
        heroes.ShiftSwitchTimes(-999_999);
        var main = heroes.CurrentHeroId;
        var buttons = Window<FightControlWnd>.Instance!.Object.GetAll<CharacterItem>().Where(item => item.Object.ActiveInTree && item.HeroId != main).ToArray();
        // Copies the heroes' numbers before the first tap, because the buttons may show other
        // heroes right after it.
        int[] shownHeroes = [buttons[first].HeroId, buttons[second].HeroId];
        game.Press(buttons[first]);
        game.Press(buttons[second]);
        // Starts with the hero who is there right after both taps. The first call must have worked
        // by then, or the list would begin with the main hero and the comparison would fail.
        List<int> calledHeroes = [heroes.CurrentHeroId];
        for (var frame = 0; frame < 90; frame++)
        {
            game.Run(1 / 60f);
            // Adds a hero only when he differs from the last one added, and leaves out the main
            // hero, who comes back between or after the visits. The 90 frames cover 1.5 s.
            if (heroes.CurrentHeroId != main && heroes.CurrentHeroId != calledHeroes[^1]) calledHeroes.Add(heroes.CurrentHeroId);
        }
        // For the taps 0 and 1 both heroes must come, in this order. For 0 and 0 Distinct leaves
        // one, so a second tap on the same button must not call whoever it shows by then.
        Assert.Equal(shownHeroes.Distinct(), calledHeroes);
    }

    [Fact]
    public void Other_heroes_look_unavailable_while_the_hero_is_knocked_up_or_dead()
    {
        game.Enter();
        game.Run(1);
        var hero = BattleRun.Hero;
        // Takes away real cooldowns. What darkens the buttons below can then only be the state of
        // the hero.
        hero.HeroSwitch!.ShiftSwitchTimes(-999_999);
        hero.ActionControl!.ApplyHitReaction(hero, new BulletConfig { BreakLevel = 99, HitResult = EHitResult.Knock_Up }, default);
        game.Run(0.2f);
        Assert.Equal((true, true), (hero.ActionControl.IsHelpless, AreDark()));
        game.RunUntil(() => !hero.ActionControl.IsHelpless, "his feet on the ground");
        game.Run(0.2f);
        Assert.False(AreDark());
        CombatRules.KillUnit(hero.ServerIdent);
        game.Run(0.2f);
        Assert.True(AreDark());

        // One dark button is enough for true, so the check for false after the landing demands
        // that none is dark.
        static bool AreDark() => Window<FightControlWnd>.Instance!.Object.GetAll<CharacterItem>().Exists(item => item.Cooldown.Object.ActiveInTree);
    }

    [Fact]
    public void A_warning_is_still_there_after_a_pause()
    {
        game.Enter();
        game.Run(1);
        Window<FightPauseWnd>.OpenAsync();
        // The warning comes just after the pause window has been opened.
        BattleUI.ShowWarning!(EFightWarning.Boss);
        game.Run(6);
        // The warning still exists but is invisible during the pause. A missing group would give
        // null instead of 0 and fail as well.
        Assert.Equal(0, Window<FightWarningWnd>.Instance!.Get<UIGroup>()?.Alpha);
        game.Click("ButtonContinue");
        game.Run(1);
        Assert.Equal(1, Window<FightWarningWnd>.Instance!.Get<UIGroup>()!.Alpha);
        // The warning lasts less than the 6 s that have now passed since the pause ended. It was
        // still fully visible after the first of them, though 6 s had gone by in the pause, so
        // that time did not count.
        game.Run(5);
        Assert.False(Window<FightWarningWnd>.Exist);
    }

    [Theory]
    [InlineData(EFightWarning.Boss, false)]
    [InlineData(EFightWarning.Fury, false)]
    [InlineData(EFightWarning.Swarm, true)]
    public void A_warning_of_a_boss_ends_when_he_falls(EFightWarning warning, bool stays)
    {
        game.Enter();
        BattleUI.ShowWarning!(warning);
        game.Run(0.5f);
        // Only a boss who is there gets furious. This one has fallen while the warning was loading.
        Assert.Equal(warning != EFightWarning.Fury, Window<FightWarningWnd>.Exist);
        var boss = CombatRules.SpawnUnit(LevelContext.GenConfig!.BossList[0].UnitId, 0, BattleRun.Hero.Transform.Position, 0, ETeam.Red, 1, null)!;
        game.Run(0.5f);
        // Shown again now that the boss is there, so that the warning of his fury opens too and
        // all three cases have a window when he falls.
        BattleUI.ShowWarning(warning);
        game.Run(0.5f);
        CombatRules.KillUnit(boss.ServerIdent);
        game.Run(0.2f);
        Assert.Equal(stays, Window<FightWarningWnd>.Exist);
    }

    /// <summary>The slow motion after a boss's fall ends during the video, and must not let the battle go on.</summary>
    [Fact]
    public void A_battle_waits_for_a_video_though_a_boss_has_just_fallen()
    {
        game.Enter();
        // With the free health used up, the button below starts a video.
        PromptFlags.MarkFreeHealthUsed();
        var boss = CombatRules.SpawnUnit(LevelContext.GenConfig!.BossList[0].UnitId, 0, BattleRun.Hero.Transform.Position, 0, ETeam.Red, 1, null)!;
        game.Run(2);
        CombatRules.KillUnit(boss.ServerIdent);
        game.Click("ButtonItemHealth");
        var before = GameLevel.Instance!.GetElapsedTime();
        // Stops half a second before the end of the video, when the slow motion is long over. The
        // battle's time must not have moved since the click. The next run ends half a second after
        // the video.
        game.Run(VideoDialog.Length - 0.5f);
        Assert.Equal((true, before), (AdManager.Instance.IsShowingAd, GameLevel.Instance.GetElapsedTime()));
        game.Run(1);
        Assert.Equal((false, 1.1f), (AdManager.Instance.IsShowingAd, Clock.TimeScale));
    }

    /// <summary>The player steers on meanwhile, and the boss may appear far away.</summary>
    [Fact]
    public void The_camera_keeps_showing_the_hero_while_a_boss_comes()
    {
        game.Enter();
        game.Run(1);
        var hero = BattleRun.Hero;
        BattleInputState.Instance.SetMove(Vector2.Normalize(new Vector2(1, -1)));
        // The boss appears about 14 units away (11 and 9 along the axes), so a camera that turned
        // to him would lose the hero from the middle of the picture.
        CombatRules.SpawnUnit(LevelContext.GenConfig!.BossList[0].UnitId, 0, hero.Transform.Position + new Vector3(-11, 0, 9), 0, ETeam.Red, 1, null);
        for (var time = 0f; time < 1.5f; time += 0.1f)
        {
            game.Run(0.1f);
            // Checked every 0.1 s, as a short swing of the camera would escape a single check at
            // the end.
            Assert.True(SceneCamera.Main!.WorldToViewport(hero.Transform.Position) is { X: > 0.2f and < 0.8f, Y: > 0.2f and < 0.72f }, $"Not after {time} s");
        }
    }

    [Fact]
    public void The_camera_shows_the_fall_of_a_hero_soon_after_that_of_a_boss()
    {
        game.Enter();
        var position = BattleRun.Hero.Transform.Position + new Vector3(8, 0, 0);
        var boss = CombatRules.SpawnUnit(LevelContext.GenConfig!.BossList[0].UnitId, 0, position, 0, ETeam.Red, 1, null)!;
        game.Run(2);
        CombatRules.KillUnit(boss.ServerIdent);
        game.Run(1);
        var before = SceneCamera.Main!.Transform.Position;
        CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
        game.Run(0.04f);
        // The boss was placed 8 units from the hero. A camera that switched from one to the other
        // at once would move much further than 1 within these 0.04 s.
        Assert.True(Vector3.Distance(SceneCamera.Main.Transform.Position, before) < 1, "The picture jumps.");
        game.Run(1.5f);
        // The hero's fall uses the same camera type as a boss's, at half speed. Both must be back
        // to normal once the battle goes on.
        Assert.Equal((ECameraType.LookBoss, 0.5f), (CameraManager.Instance.CameraType, Clock.TimeScale));
        game.Click("ButtonItem");
        game.RunUntil(() => !GameLevel.Instance!.IsPaused, "the battle");
        Assert.Equal((ECameraType.Normal, 1.1f), (CameraManager.Instance.CameraType, Clock.TimeScale));
    }

    /// <summary>Some chests open and close by themselves while the player keeps holding the key or the stick.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_held_key_or_stick_still_works_after_a_chest(bool isStick)
    {
        game.Enter();
        game.Run(1);
        // The device reports screen pixels, so the stick's position has to be converted from the
        // UI's world.
        var middle = UI.Camera.WorldToScreen(((UIElement)Window<FightControlWnd>.Instance!.InputMove.Find("Joystick")!).Position).AsVector2();
        // A stick is first touched in its middle and then pulled to the right. For the key both
        // calls report the same: D is down.
        Hold(0);
        game.Run(0.1f);
        Hold(100);
        Window<ChestMagicWnd>.OpenAsync();
        game.Click("ButtonOpen");
        game.Click("ButtonClose");
        game.RunUntil(() => !GameLevel.Instance!.IsPaused, "the battle");
        // The finger has moved by a pixel, as no hand is quite still.
        Hold(99);
        game.Run(0.1f);
        // A pull of 99 pixels must give the full direction, exactly as the key does. The stick was
        // not released in between, so the chest must not have ended the hold.
        Assert.Equal(Vector2.UnitX, BattleInputState.Instance.MoveVector);
        Hold(0, isHeld: false);
        game.Run(0.1f);
        Assert.Equal(default, BattleInputState.Instance.MoveVector);

        // The distance matters only for the stick. The key ignores it and knows just held or not.
        void Hold(float right, bool isHeld = true)
        {
            if (isStick) Device.ReportPointer(1, middle + new Vector2(right, 0), isHeld);
            else Device.ReportKey(Key.D, isHeld);
        }
    }

    [Fact]
    public void Sticks_steer_and_aim_as_long_as_they_are_held()
    {
        game.Enter();
        game.Run(1);
        var input = BattleInputState.Instance;
        var window = Window<FightControlWnd>.Instance!;
        foreach (var (stick, isMove) in new[] { (window.InputMove, true), (window.InputDash, false) })
        {
            var middle = UI.Camera.WorldToScreen(((UIElement)stick.Find("Joystick")!).Position).AsVector2();
            Device.ReportPointer(1, middle, true);
            game.Run(0.05f);
            Device.ReportPointer(1, middle + new Vector2(0, 200), true);
            game.Run(0.2f);
            var direction = isMove ? input.MoveVector : input.AimVector;
            // The second part demands that aiming is on for the dash stick and off for the
            // movement stick.
            Assert.True(direction.Y > 0.9f && input.IsAiming != isMove);
            Device.ReportPointer(1, middle, false);
            game.Run(0.1f);
            Assert.Equal((default, default, false), (input.MoveVector, input.AimVector, input.IsAiming));
        }
        // AimVector is cleared on release, but the last direction outlives it.
        Assert.True(input.LastAimDirection.Y > 0.9f);
    }

    /// <summary>The hero stands and faces an enemy behind him, and the player taps the stick without aiming.</summary>
    [Fact]
    public void The_arrow_shows_where_the_dash_will_go()
    {
        game.Enter();
        var hero = BattleRun.Hero;
        BattleInputState.Instance.SetMove(Vector2.UnitX);
        game.Run(0.2f);
        BattleInputState.Instance.SetMove(default);
        // Turns the hero against the way he has just run, so that his facing and his last movement
        // differ. Arrow and dash have to choose the same one.
        hero.FaceDirection(-hero.Transform.Forward);
        hero.MakeDashReady();
        var middle = UI.Camera.WorldToScreen(((UIElement)Window<FightControlWnd>.Instance!.InputDash.Find("Joystick")!).Position).AsVector2();
        Device.ReportPointer(1, middle, true);
        game.Run(0.1f);
        // Read while the stick is held, because letting go starts the dash.
        var arrowDirection = Scenes.First<SkillControl>()!.Root.Forward;
        var from = hero.Transform.Position;
        Device.ReportPointer(1, middle, false);
        game.Run(0.2f);
        // A product above 0.95 allows about 18 degrees between the arrow and the way he really
        // went.
        Assert.True(Vector3.Dot(arrowDirection, Num.Direction(hero.Transform.Position - from)) > 0.95f);
    }

    /// <summary>
    /// The player lets go of the stick to press a button. That must not start the dash as soon as the battle goes on, but a card that he earns meanwhile must
    /// still come.
    /// </summary>
    [Fact]
    public void A_hero_stays_where_he_is_when_the_player_pauses_while_aiming_a_dash()
    {
        game.Enter();
        game.Run(1);
        var hero = BattleRun.Hero;
        hero.MakeDashReady();
        var middle = UI.Camera.WorldToScreen(((UIElement)Window<FightControlWnd>.Instance!.InputDash.Find("Joystick")!).Position).AsVector2();
        Device.ReportPointer(1, middle, true);
        game.Run(0.1f);
        // Earns the card while the dash is being aimed. It must wait for the end of the aiming and
        // of the pause, and is expected only in the last line.
        hero.SetLevel(hero.Level + 1);
        game.Run(1.2f);
        game.PressEscape();
        game.RunUntil(static () => Window<FightPauseWnd>.Exist, "the pause");
        Device.ReportPointer(1, middle, false);
        game.Run(0.1f);
        game.Click("ButtonContinue");
        game.Run(0.3f);
        // Makes sure that the battle is running again. In a pause the dash could not have started
        // anyway, and the next check would say nothing.
        Assert.False(BaseLevel.Instance!.IsPaused);
        // The dash was made ready above, so a cooldown of 0 means that it has not been used since.
        Assert.Equal(0, hero.Sprint!.GetCooldownLeft());
        game.RunUntil(static () => Window<MagicSelectWnd>.Instance!.IsShow, "the card");
    }

    [Fact]
    public void The_left_hand_mode_moves_all_controls_to_the_other_side_at_once()
    {
        game.Enter();
        game.Run(1);
        var window = Window<FightControlWnd>.Instance!;
        UIElement[] controls = [(UIElement)window.InputMove.Find("Joystick")!, (UIElement)window.InputDash.Find("Joystick")!, window.Dash];
        // A stick that has been used must also move to the other side.
        game.Press(controls[0]);
        float[] before = [.. controls.Select(control => control.Position.X)];
        // Positions count from the middle of the screen: the movement stick lies left of it and
        // the dash stick right. Changing sides therefore only changes the sign.
        Assert.True(before[0] < 0 && before[1] > 0);
        // First -1, which turns the mode on and expects mirrored positions, then 1, which turns it
        // off and expects the old ones. They have to agree to one decimal place.
        foreach (var side in new[] { -1, 1 })
        {
            GameSettings.SetLeftHandMode(side < 0);
            game.Run(0.2f);
            game.Press(controls[0]);
            for (var i = 0; i < controls.Length; i++) Assert.Equal(side * before[i], controls[i].Position.X, 1);
        }
    }

    [Fact]
    public void A_new_language_changes_all_texts_of_a_running_battle()
    {
        game.Enter();
        game.Run(1);
        GameSettings.SetLanguage(EnLanguageType.ZH);
        game.Run(0.1f);
        // ToList reads the texts now. A lazy query would run only in the checks below, when the
        // language is English again.
        var texts = WindowManager.OpenWindows.SelectMany(window => window.Object.GetAll<UIText>()).Where(text => text.Object.ActiveInTree).Select(text => text.Text).ToList();
        // Set back before the checks, so that a failed one does not leave the game in Chinese for
        // later tests.
        GameSettings.SetLanguage(EnLanguageType.EN);
        Assert.Contains("1级", texts);
        // A Latin letter in any visible text means that it has not followed the change of
        // language.
        Assert.DoesNotContain(texts, text => text.Any(char.IsAsciiLetter));
    }

    /// <summary>
    /// Callers multiply the alphas of nested groups, so a single 0 among them hides the item. One
    /// visible item is enough.
    /// </summary>
    private static bool IsVisible<T>(UIElement layer, Func<T, float> alpha) where T : Component => layer.Object.GetAll<T>().Exists(item => alpha(item) > 0);
}
