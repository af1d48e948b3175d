/*
 * Checks when prompts and shops count as due, and which flags belong to one player and which to
 * the whole device. The constructor resets the host and logs in player 1 through LogIn, which sets
 * the player data and then runs PromptFlags.Init. The tests set flags through the static
 * PromptFlags and read them back, with a test clock that starts just before midnight. Dispose
 * clears the shared PlayerManager and gives up the clock, so that neither reaches the next test.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class PromptFlagsTests : IDisposable
{
    /// <summary>
    /// At 23:59, one added minute gives 00:00 of the next day, so a test can change the date with a
    /// tiny step.
    /// </summary>
    private readonly TestTime time = new(new DateTime(2024, 5, 1, 23, 59, 0));

    public PromptFlagsTests()
    {
        Host.Reset();
        LogIn(1);
    }

    public void Dispose()
    {
        PlayerManager.Instance.Clear();
        time.Dispose();
    }

    [Fact]
    public void Offers_and_shops_count_as_new_once_a_day()
    {
        (Func<bool> IsDue, Action<bool> Mark)[] prompts =
        [
            (() => PromptFlags.IsFirstPayPromptDue, PromptFlags.SetFirstPayPromptShown),
            (() => PromptFlags.IsLegendPackagePromptDue, PromptFlags.SetLegendPackagePromptShown),
            (() => PromptFlags.IsEquipPackagePromptDue, PromptFlags.SetEquipPackagePromptShown),
            (() => PromptFlags.IsSellShopNewToday, PromptFlags.MarkSellShopSeen),
            .. new[] { GameEvents.Christmas, GameEvents.Halloween, GameEvents.SpringFestival, GameEvents.SummerJubilee }.Select(gameEvent =>
                ((Func<bool>)(() => PromptFlags.IsShopNewToday(gameEvent)), (Action<bool>)(isSeen => PromptFlags.MarkShopSeen(gameEvent, isSeen)))),
        ];
        foreach (var (isDue, mark) in prompts)
        {
            Assert.True(isDue());
            mark(true);
            Assert.False(isDue());
        }
        // A mark of false makes the three offers due again but leaves the five shops seen, hence
        // three true and five false values.
        foreach (var (isDue, mark) in prompts) mark(false);
        Assert.Equal([true, true, true, false, false, false, false, false], prompts.Select(prompt => prompt.IsDue()));

        prompts[0].Mark(true);
        time.Now = time.Now.AddMinutes(1);
        Assert.All(prompts, prompt => Assert.True(prompt.IsDue()));
    }

    [Fact]
    public void A_lost_battle_makes_one_offer_due_again()
    {
        PromptFlags.SetFirstPayPromptShown(true);
        PromptFlags.SetLegendPackagePromptShown(true);
        PromptFlags.SetEquipPackagePromptShown(true);
        PromptFlags.ResetRandomOfferPrompt();
        bool[] due = [PromptFlags.IsFirstPayPromptDue, PromptFlags.IsLegendPackagePromptDue, PromptFlags.IsEquipPackagePromptDue];
        // Exactly one of the three must be due, but which one is left open, since the choice is
        // random.
        Assert.Single(due, isDue => isDue);
    }

    [Fact]
    public void Players_on_one_device_share_settings_but_not_their_progress()
    {
        PromptFlags.MarkFreeBombUsed();
        PromptFlags.SetSpeedUp(true);
        PromptFlags.MarkOpeningSceneSeen();
        PromptFlags.MarkNewMagicShown(StageIds.FirstStage);
        PromptFlags.SetStageMapMode(1);
        PromptFlags.MarkLocalGuideDone(HintIds.Cards);
        Assert.True(PromptFlags.IsNewMagicShown(StageIds.FirstStage));

        LogIn(2);
        // Player 2 finds the bomb already used and the speed-up on, although player 1 did both.
        Assert.Equal((false, true), (PromptFlags.HasFreeBomb, PromptFlags.IsSpeedUpOn));
        Assert.Equal((true, false, 0), (PromptFlags.IsOpeningSceneUnseen, PromptFlags.IsNewMagicShown(StageIds.FirstStage), PromptFlags.GetStageMapMode()));
        Assert.False(PromptFlags.IsLocalGuideDone(HintIds.Cards));

        // The marks of player 1 must come back here, so a login may switch between players'
        // progress but not erase it.
        LogIn(1);
        Assert.Equal((true, false), (PromptFlags.IsLocalGuideDone(HintIds.Cards), PromptFlags.IsLocalGuideDone(HintIds.Webs)));
        Assert.True(PromptFlags.IsNewMagicShown(StageIds.FirstStage));
    }

    private static void LogIn(int userId)
    {
        PlayerManager.Instance.SetPlayerData(new PlayerData { UserId = userId });
        PromptFlags.Init();
    }
}
