/*
 * Shows one day of a package as locked, claimable or received, and remembers the day so that
 * MysticPackWnd can claim it after a tap.
 */
namespace Client;

/// <summary>The rewards that a package gives on one of its days.</summary>
public sealed class MysticDayItem : UIView
{
    public UIText TextDay = null!;
    public RewardItem RewardItem = null!;
    public UIElement ButtonLock = null!, ButtonReward = null!, TextReceived = null!;

    public UIEvent PointerClick = new();

    public int Day { get; private set; }

    public void Bind(int day, List<GoodsEntry> rewards, bool isReached, bool isClaimed)
    {
        Day = day;
        TextDay.Text = LanguageManager.Instance.LanguageFormat("sign.day", day);
        RewardItem.Fill(rewards);
        // Exactly one of the three is visible: a day not reached shows only the lock, whatever
        // isClaimed says.
        ButtonLock.SetActive(!isReached);
        ButtonReward.SetActive(isReached && !isClaimed);
        TextReceived.SetActive(isReached && isClaimed);
    }

    private void OnClickButtonReward() => PointerClick.Raise(Object);
}
