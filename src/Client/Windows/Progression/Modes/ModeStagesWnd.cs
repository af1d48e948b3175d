namespace Client;

/// <summary>The five stages of a mode that can be played a few times a day. A hero needs more power for each than for the one before.</summary>
/// <param name="mode">The mode. The ids of its stages are ten apart.</param>
/// <param name="name">Name of the mode in the keys of its texts and its picture.</param>
/// <param name="tone">Colour of its stages.</param>
public abstract class ModeStagesWnd(BattleMode mode, string name, string tone) : AttemptsWnd(mode)
{
    private const int IdStep = 10;

    public UIScroll ScrollRect = null!;
    public UIImage ImageMode = null!;
    public UIText TextName = null!, TextDesc = null!;
    public UIGoldModeItem[] GoldModeItems = null!;

    /// <summary>Buttons for the ranking and the rules, in modes that have them.</summary>
    public UIElement Extras = null!;

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        Root.Tone = tone;
        ImageMode.Load($"bg/mode/{name}");
        TextName.Key = $"mode.{name}";
        TextDesc.Key = $"mode.{name}.d";
        var power = HeroPower.Of(Player);
        foreach (var (i, stage) in GoldModeItems.Index())
        {
            stage.Object.Name = $"{Mode.Stages.First + IdStep * i}";
            stage.Index = i;
            stage.LockPower = power;
            stage.InitDrop();
            stage.Sweep.Add(() => Sweep(stage.StageIdent));
        }
        if (Array.FindLast(GoldModeItems, stage => !stage.Locked) is { } last) UIHelper.ScrollToRow(ScrollRect, last);
    }

    protected virtual void OnClickButtonChallenge(UIGoldModeItem stage) => SpendAttempt(() => BattleEntry.Start(stage.StageIdent));

    protected virtual void OnClickButtonRank() { }

    protected virtual void OnClickButtonInfo() { }
}

/// <summary>The gold mode: thieves of gold, in five strengths.</summary>
public sealed class GoldModeWnd() : ModeStagesWnd(BattleMode.Gold, "gold", "leather");

/// <summary>The endless mode: waves without an end, in five strengths.</summary>
public sealed class EndlessModeWnd() : ModeStagesWnd(BattleMode.Endless, "endless", "ice");
