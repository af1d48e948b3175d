namespace Client;

/// <summary>Shows the game's name over a picture of the current season.</summary>
public sealed class Seasons : UIView
{
    public UIImage Background_Spring = null!, Background_Summer = null!, Background_Winter = null!;

    protected override void WhenCreated()
    {
        // There is no picture of autumn, so each of the others is shown for four months.
        var month = TimeHelper.ServerDateTime.Month;
        Background_Spring.SetActive(month is >= 2 and <= 5);
        Background_Summer.SetActive(month is >= 6 and <= 9);
        Background_Winter.SetActive(month is >= 10 or 1);
    }
}
