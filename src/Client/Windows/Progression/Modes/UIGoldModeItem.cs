namespace Client;

/// <summary>A stage of the endless, the gold or the boss mode. It opens to heroes who are strong enough.</summary>
public sealed class UIGoldModeItem : UIView
{
    private const int MostFoes = 2;

    /// <summary>A giant who waits alone is seen larger.</summary>
    private const float Lone = 300;

    public UIText TextName = null!, TextLock = null!;
    public UIElement ImageLock = null!, ButtonChallenge = null!, ButtonSweep = null!, Stars = null!;
    public RewardItem RewardItem = null!;
    public StageFoeItem StageFoeItem = null!;

    /// <summary>A tap on the challenge, and one on the sweep.</summary>
    public UIEvent PointerClick = new(), Sweep = new();

    /// <summary>The name of its element in the window.</summary>
    public int StageIdent => int.Parse(Object.Name);

    /// <summary>Among the five, from 0 on: each has a star more than the one before.</summary>
    public int Place
    {
        set
        {
            for (var i = 0; i < Stars.ChildCount; i++) Stars.Child(i).SetActive(i <= value);
        }
    }

    public bool Locked { get; private set; }

    /// <summary>Of the player's hero, who needs more than the stage asks for.</summary>
    public int LockPower
    {
        set
        {
            if (LevelStageConfigTable.Instance.Get(StageIdent) is not { } stage) return;
            Locked = value <= stage.RequiredPower;
            TextName.Key = stage.Name;
            TextLock.Text = LanguageManager.Instance.LanguageFormat("mode.power", UIHelper.FormatNumber(stage.RequiredPower));
            ImageLock.SetActive(Locked);
            ButtonChallenge.SetActive(!Locked);
            ButtonSweep.SetActive(!Locked);
            var foes = StageFoeItem.FoesOf(stage.Id).Take(MostFoes).ToList();
            StageFoeItem.Fill(foes, (cell, foe) =>
            {
                cell.Bind(foe);
                if (foes.Count == 1) cell.ImageIcon.Element.SizeDelta = new Vector2(Lone);
            });
        }
    }

    /// <summary>Shows what can be won there.</summary>
    public void InitDrop()
    {
        if (LevelStageConfigTable.Instance.Get(StageIdent) is not { } stage) return;
        var drops = DropRoller.CollectLevelDrops(stage.Id) ?? [];
        DropRoller.LeaveOutExperience(drops);
        DropRoller.AddFixedDrops(drops, stage.WinDrops);
        DropRoller.AddFixedDrops(drops, stage.LoseDrops);
        RewardItem.Fill(DropRoller.SortRewards(DropRoller.BuildRewardList(drops)), static (cell, reward) => (cell.Reward, cell.Count) = (reward, 0));
    }

    private void OnClickButtonChallenge() => PointerClick.Raise(Object);

    private void OnClickButtonSweep() => Sweep.Raise(Object);
}
