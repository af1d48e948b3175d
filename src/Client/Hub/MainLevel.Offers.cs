namespace Client;

// What the player is asked or offered when he returns to the hub: at most one prompt each time.
public sealed partial class MainLevel
{
    /// <param name="Feature">Feature that has to be unlocked for the prompt.</param>
    /// <param name="IsDue">Whether the prompt is due now.</param>
    /// <param name="Mark">Stores that the prompt was due. Called even if there is nothing left to offer.</param>
    /// <param name="Show">Shows the prompt. Returns false if there is nothing to show.</param>
    private sealed record Prompt(int Feature, Func<bool> IsDue, Action Mark, Func<bool> Show);

    private static readonly Prompt[] Prompts =
    [
        new(FeatureIds.ReviewPrompt, () => PromptFlags.IsReviewPromptUnseen, PromptFlags.MarkReviewPromptShown, AskForReview),
        new(FeatureIds.FirstPayPrompt, () => RedPointManager.Instance.Flags.FirstPayOpen && PromptFlags.IsFirstPayPromptDue,
            () => PromptFlags.SetFirstPayPromptShown(true), () => Offer(nameof(FirstPayWnd), method: null)),
        new(FeatureIds.LegendPrompt, () => PromptFlags.IsLegendPackagePromptDue,
            () => PromptFlags.SetLegendPackagePromptShown(true), () => ShowPack(HubOffers.Legends)),
        new(FeatureIds.EquipPrompt, () => PromptFlags.IsEquipPackagePromptDue,
            () => PromptFlags.SetEquipPackagePromptShown(true), () => ShowPack(HubOffers.Equipment)),
    ];

    /// <summary>Waits until all windows of the town are open. Each of them may start a guide, which is more important than an offer.</summary>
    private IEnumerator<WaitFor?> OfferAfterGuides()
    {
        yield return WaitFor.Until(() => !WindowManager.IsOpening);
        ShowHubPopups();
    }

    /// <summary>Tries the prompts in their order until one has something to show.</summary>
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

    /// <summary>Offers a random package, without the arrows that lead to the others.</summary>
    private static bool ShowPack(HubOffers.Pack[] packs) =>
        HubOffers.FindRound(packs, start: RandomUtil.Range(0, packs.Length), PlayerManager.Instance.PlayerData.RechargeRecords) is { } pack
        && Offer(pack.Window, nameof(PackWnd.HideArrow));

    private static bool Offer(string window, string? method)
    {
        if (!NamedWindow.Exists(window)) return false;
        if (method is null) NamedWindow.Open(window);
        else NamedWindow.Open(window, method);
        return true;
    }
}
