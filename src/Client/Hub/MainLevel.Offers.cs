namespace Client;

// What a player who comes home is asked or offered: one thing at most.
public sealed partial class MainLevel
{
    /// <param name="Feature">Opens it.</param>
    /// <param name="IsDue">Whether it is time for it.</param>
    /// <param name="Mark">Its time is used up now, also when nothing is left to offer.</param>
    /// <param name="Show">False when there was nothing to show.</param>
    private sealed record Prompt(int Feature, Func<bool> IsDue, Action Mark, Func<bool> Show);

    private static readonly Prompt[] Prompts =
    [
        new(FeatureIds.ReviewPrompt, () => PromptFlags.IsReviewPromptUnseen, PromptFlags.MarkReviewPromptShown, AskForReview),
        new(FeatureIds.FirstPayPrompt, () => RedPointManager.Instance.Flags.FirstPayOpen && PromptFlags.IsFirstPayPromptDue,
            () => PromptFlags.SetFirstPayPromptShown(true), () => Offer(nameof(FirstPayWnd), null)),
        new(FeatureIds.LegendPrompt, () => PromptFlags.IsLegendPackagePromptDue, () => PromptFlags.SetLegendPackagePromptShown(true), () => ShowPack(HubOffers.Legends)),
        new(FeatureIds.EquipPrompt, () => PromptFlags.IsEquipPackagePromptDue, () => PromptFlags.SetEquipPackagePromptShown(true), () => ShowPack(HubOffers.Equipment)),
    ];

    /// <summary>A guide may begin with any window of the town, and goes before offers.</summary>
    private IEnumerator<WaitFor?> OfferAfterGuides()
    {
        yield return WaitFor.Until(() => !WindowManager.IsOpening);
        ShowHubPopups();
    }

    /// <summary>Goes through the prompts in their order until one shows itself.</summary>
    public void ShowHubPopups()
    {
        if (GuideManager.Instance.CurrentGuide is not null) return;
        var player = PlayerManager.Instance.PlayerData;
        foreach (var prompt in Prompts)
        {
            if (!FeatureUnlock.IsOpen(prompt.Feature, player) || !prompt.IsDue()) continue;
            prompt.Mark();
            if (prompt.Show()) return;
        }
    }

    private static bool AskForReview()
    {
        MainScript.OpenReview();
        return true;
    }

    /// <summary>One package by chance, without the arrows to the others.</summary>
    private static bool ShowPack(HubOffers.Pack[] packs) =>
        HubOffers.FindRound(packs, RandomUtil.Range(0, packs.Length), PlayerManager.Instance.PlayerData.RechargeRecords) is { } pack
        && Offer(pack.Window, "HideArrow");

    private static bool Offer(string window, string? then)
    {
        if (!NamedWindow.Exists(window)) return false;
        if (then is null) NamedWindow.Open(window);
        else NamedWindow.Open(window, then);
        return true;
    }
}
