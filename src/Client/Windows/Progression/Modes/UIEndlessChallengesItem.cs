namespace Client;

/// <summary>A condition of a battle: blue helps the player, red his foes.</summary>
public sealed class UIEndlessChallengesItem : UIView
{
    public UIElement ImageBlue = null!, ImageRed = null!;
    public UIText TextDesc = null!;

    public void Bind(LevelChallengeConfig condition)
    {
        TextDesc.Key = condition.Desc;
        ImageBlue.SetActive(condition.Side == LevelChallengeConfig.Friends);
        ImageRed.SetActive(condition.Side == LevelChallengeConfig.Enemies);
    }
}
