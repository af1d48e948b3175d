namespace Client;

/// <summary>A stage of the endless, the gold or the boss mode. It is unlocked for heroes who are strong enough.</summary>
public sealed class UIGoldModeItem : UIView
{
    private const int MaxFoes = 2;

    /// <summary>Size of the picture when there is only one foe, such as a giant.</summary>
    private const float SingleFoeSize = 300;

    public UIText TextName = null!, TextLock = null!;
    public UIElement ImageLock = null!, ButtonChallenge = null!, ButtonSweep = null!, Stars = null!;
    public RewardItem RewardItem = null!;
    public StageFoeItem StageFoeItem = null!;

    /// <summary>Raised by the button for the battle, and by the one for a sweep.</summary>
    public UIEvent PointerClick = new(), Sweep = new();

    /// <summary>Id of the stage, which its element in the window has as its name.</summary>
    public int StageIdent => int.Parse(Object.Name);

    /// <summary>Index among the five stages, from 0 on. Each stage has a star more than the one before.</summary>
    public int Index
    {
        set
        {
            for (var i = 0; i < Stars.ChildCount; i++) Stars.Child(i).SetActive(i <= value);
        }
    }

    public bool Locked { get; private set; }

    /// <summary>Power of the player's hero. The stage is unlocked when it is higher than the required power.</summary>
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
            var foes = StageFoeItem.FoesOf(stage.Id).Take(MaxFoes).ToList();
            StageFoeItem.Fill(foes, (cell, foe) =>
            {
                cell.Bind(foe);
                if (foes.Count == 1) cell.ImageIcon.Element.SizeDelta = new Vector2(SingleFoeSize);
            });
        }
    }

    /// <summary>Shows the rewards that can be won there.</summary>
    public void InitDrop()
    {
        if (LevelStageConfigTable.Instance.Get(StageIdent) is not { } stage) return;
        var drops = DropRoller.CollectLevelDrops(stage.Id) ?? [];
        DropRoller.LeaveOutExperience(drops);
        DropRoller.AddFixedDrops(drops, stage.WinDrops);
        DropRoller.AddFixedDrops(drops, stage.LoseDrops);
        RewardItem.Fill(DropRoller.SortRewards(DropRoller.BuildRewardList(drops)), static (cell, reward) => cell.ShowKind(reward));
    }

    private void OnClickButtonChallenge() => PointerClick.Raise(Object);

    private void OnClickButtonSweep() => Sweep.Raise(Object);
}
