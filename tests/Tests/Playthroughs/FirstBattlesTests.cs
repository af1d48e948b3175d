/*
 * Plays one stage per case from the hub to the end of the battle and checks that each listed hint
 * was shown and had enough playing time around it. The loop moves the game on in steps of 0.05
 * seconds and reacts to what is open: it closes FightNewMagicWnd, lets Answer clear hints and card
 * choices, or else heals the hero and makes him walk. Gaps are measured on the level's own clock
 * and only collected on the way; the assertions follow once the battle is over.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>A new player fights his first battles, reads every hint and takes every card.</summary>
public sealed class FirstBattlesTests : IDisposable
{
    private readonly BattleRun game = new();

    public void Dispose() => game.Dispose();

    private static bool IsChoosing => Window<MagicSelectWnd>.Instance is { IsShow: true };

    [Theory]
    [InlineData(BattleRun.WonStage, new[] { HintIds.Walk, HintIds.Heroes, HintIds.Boss, HintIds.Dash, HintIds.LastSwarm })]
    [InlineData(BattleRun.Stage, new[] { HintIds.Cards, HintIds.OtherElement, HintIds.Speed, HintIds.Webs, HintIds.MainSkill })]
    public void Hints_for_new_players_come_one_at_a_time_and_none_is_missing(int stage, int[] hints)
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        // All guides outside battles are done, so only the hints in battles are left.
        BattleRun.Player.GuideProgress.Flags = ~0;
        MainScript.Instance!.OpenGuide = true;
        Rand.Seed(stage);
        BattleEntry.Start(stage);
        game.RunUntil(static () => GameLevel.Instance is { State: ELevelState.Gameing }, "the battle");
        var level = GameLevel.Instance!;
        var pauses = new List<float>();
        // Makes the first gap infinite, so it passes the check below without a special case.
        var lastPause = float.NegativeInfinity;
        var wasHint = false;
        var nextStep = 0f;
        while (level.State == ELevelState.Gameing)
        {
            game.Run(0.05f);
            var time = level.GetElapsedTime();
            if (Window<FightNewMagicWnd>.Exist) game.Click("ButtonClose");
            else if (Window<GuideWnd>.Exist || IsChoosing)
            {
                var isHint = Window<GuideWnd>.Exist;
                // Only gaps with a hint on at least one side count. A hint at 10 and a choice at
                // 13.5 add 3.5; another choice at 14 adds nothing.
                if (isHint || wasHint) pauses.Add(time - lastPause);
                lastPause = time;
                wasHint = isHint;
                // Makes a choice of cards due as soon as this hint has been read.
                if (GuideManager.Instance.CurrentGuide?.GuideId == hints[1]) BattleRun.Hero.SetLevel(BattleRun.Hero.Level + 1);
                Answer();
            }
            else if (!level.IsPaused && time > nextStep && BattleRun.Hero is { IsAlive: true, IsDead: false } hero)
            {
                // Healing at every step keeps the hero from falling, which could end the battle
                // before the later hints.
                hero.SetCurrentHealth(hero.GetAttribute(EPA.Health));
                Beginner.Walk(hero);
                nextStep = time + 0.4f;
            }
        }
        Assert.All(pauses, pause => Assert.True(pause > 2.9f, $"Only {pause} seconds between a hint and what came before or after it"));
        Assert.All(hints, hint => Assert.True(PromptFlags.IsLocalGuideDone(hint), $"Hint {hint} was not shown"));
        Assert.InRange(BattleRun.Hero.BattleCards!.PendingPicks, 0, 1);
    }

    private void Answer()
    {
        // Instance is read anew each time, so a hint that follows the one just closed is answered
        // too.
        while (Window<GuideWnd>.Instance is { } guide)
        {
            game.Run(1);
            if (!guide.IsDestroyed) game.Press(guide.GuideMask);
        }
        while (IsChoosing)
        {
            game.Run(0.5f);
            game.Press(Window<MagicSelectWnd>.Instance!.MagicItems[0]);
        }
    }
}
