/*
 * Shows what has gathered at the campfire and lets the player take it. Init draws the window once
 * and then repeats InitHookReward every second, which works out the time, the rates and a preview
 * of the rewards from the player's data. Taking them sends a request, and the rewards shown
 * afterwards come from the reply, not from the preview. QuickHookRewardWnd uses Show too, so both
 * windows mark the bonus alike.
 */
using System.Globalization;

namespace Client;

/// <summary>The rewards that have gathered at the campfire since the player last took them. They are updated every second.</summary>
public sealed class HookRewardWnd : WindowComponent
{
    private const float SecondsPerHour = 3600;

    public UIText TextTime = null!, TextGold = null!, TextExp = null!, TextChest = null!, TextCooldown = null!;
    public UISlider SliderTime = null!;
    public UIButton ButtonReward = null!;
    public UIElement ButtonCooldown = null!, NofifyQuickHookReward = null!;
    public RewardItem RewardItem = null!;

    public override void Init()
    {
        base.Init();
        InitHookReward();
        // The first call of the loop comes after a second, so Init draws the window itself
        // beforehand. The unscaled clock keeps the seconds real when game time is slowed or
        // stopped.
        Tweens.Call(1, InitHookReward).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    public override void UnInit()
    {
        RedPointManager.Instance.Request();
        base.UnInit();
    }

    public override void OnRefresh() => NofifyQuickHookReward.SetActive(HookMenuWnd.Quick.Left > 0 || IdleRules.IsQuickPaid(HookMenuWnd.Quick));

    /// <summary>Shows the rewards, with a mark for the bonus if the player has the high monthly card.</summary>
    internal static void Show(RewardItem template, IEnumerable<Reward> rewards)
    {
        var hasCard = Player.RechargeRecords.IsHighMonthCardActive;
        template.Fill(rewards, (cell, reward) =>
        {
            cell.Reward = reward;
            cell.Transform.Find("Bonus").SetActive(hasCard);
        });
    }

    /// <summary>
    /// Turns seconds per unit into units per hour: 2.5 seconds give 3600 / 2.5 = "1,440", and 7
    /// give "514.3". Zero gives "0" instead of a division by zero, which the chest line relies on
    /// when there is no companion.
    /// </summary>
    private static string PerHour(float secondsPerUnit) => LanguageManager.Instance.LanguageFormat(
        "build.hour", (secondsPerUnit > 0 ? SecondsPerHour / secondsPerUnit : 0).ToString("#,0.#", CultureInfo.InvariantCulture));

    /// <summary>Shows the time and the rewards that have gathered until now. Called every second.</summary>
    private void InitHookReward()
    {
        if (IdleRules.TierOf(Player) is not { } tier) return;
        // Time beyond the tier's maximum earns nothing more, so the slider stops at 1. With a
        // minimum of 60, 45 seconds leave a wait of 15 and hide the reward button; at 60 it
        // appears.
        var seconds = Math.Min(IdleRules.SecondsOf(Player), tier.MaxSeconds);
        var wait = tier.MinSeconds - seconds;
        ButtonReward.SetActive(wait <= 0);
        ButtonCooldown.SetActive(wait > 0);
        TextCooldown.Text = TimeHelper.ConvertToShortDHMS(wait);
        SliderTime.Value = (float)seconds / tier.MaxSeconds;
        TextTime.Text = seconds >= tier.MaxSeconds ? LanguageManager.Instance.GetValue("camp.full") : TimeHelper.ConvertSecondsToDHMS(seconds);
        TextGold.Text = PerHour(tier.GoldSeconds);
        TextExp.Text = PerHour(tier.ExpSeconds);
        // Only companions find chests.
        TextChest.Text = PerHour(IdleRules.HasCompanion(Player) ? tier.ChestSeconds : 0);
        Show(RewardItem, IdleRules.Gather(Player, tier, seconds, IdleRules.UsualChest));
    }

    private void OnClickButtonHookReward() =>
        ChangePlayer<HookRewardReply>(EOpCode.RequestHookRewardCmd, new HookRewardRequest(), IdleRules.DoTake, found =>
        {
            ShowRewards(found.Rewards);
            // Redraws at once instead of leaving the old amounts until the next tick. The window
            // may have been closed before the reply came.
            if (!IsDestroyed) InitHookReward();
        });

    private void OnClickButtonQuickHookReward() => Window<QuickHookRewardWnd>.OpenAsync();
}
