namespace Client;

/// <summary>The rewards for clearing a stage: those for everybody, and those for players who have bought the investment.</summary>
public sealed class UIChapterInvestItem : UIView
{
    public UIText TextDesc = null!;
    public UIElement AchievementStateInit = null!, AchievementStateFinished = null!, AchievementStateReceived = null!;
    public UIElement FreeClear = null!, GoldClear = null!, GoldLock = null!;
    public RewardItem RewardItemFree = null!, RewardItemGold = null!;

    public UIEvent PointerClick = new();

    [NotCopied] public ChapterInvestConfig Config { get; private set; } = null!;

    /// <param name="row">The stage and its rewards.</param>
    /// <param name="isCleared">Whether the player has won the stage.</param>
    /// <param name="isBought">Whether the player has bought the investment.</param>
    /// <param name="state">Record of the rewards that the player has claimed.</param>
    public void Bind(ChapterInvestConfig row, bool isCleared, bool isBought, ActivityStateData state)
    {
        Config = row;
        TextDesc.Key = LevelStageConfigTable.Instance.Get(row.UnlockStage)?.Name;
        var hasFree = RandomUtil.HasBit(state.ExtraClaimedMask, row.Id);
        var hasGold = RandomUtil.HasBit(state.ClaimedMask, row.Id);
        AchievementStateInit.SetActive(!isCleared);
        AchievementStateFinished.SetActive(isCleared && !(hasFree && hasGold));
        AchievementStateReceived.SetActive(isCleared && hasFree && hasGold);
        FreeClear.SetActive(hasFree);
        GoldClear.SetActive(hasGold);
        GoldLock.SetActive(!isBought);
        RewardItemFree.Fill(row.FreeRewards);
        RewardItemGold.Fill(row.PaidRewards);
    }

    private void OnClickButtonClaim() => PointerClick.Raise(Object);
}
