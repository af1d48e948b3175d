namespace Client;

/// <summary>The fox or the cat at the campfire. Playing with it and feeding it makes all heroes stronger.</summary>
/// <param name="companion">Activity that counts how often the player can still play with the companion today, and how often he has fed it.</param>
/// <param name="feature">Feature that is unlocked when the companion comes to the campfire.</param>
/// <param name="interact">Code of the requests to play with the companion and to feed it.</param>
/// <param name="breakThrough">Code of the request for the next level of the companion.</param>
public abstract class CompanionWnd(ActivityType companion, int feature, EOpCode interact, EOpCode breakThrough) : WindowComponent
{
    public UIText TextName = null!, TextExp = null!, TextLock = null!, TextGifts = null!;
    public UIText TextCountInteraction = null!, TextCountFeed = null!;
    public UIImage ImageIcon = null!;
    public UISlider SliderExp = null!;
    public UIElement ImageAd = null!, NotifyInteraction = null!;
    public UIButton ButtonInteraction = null!, ButtonFeed = null!, ButtonBreak = null!;
    public UIItemUpgradeResources UIItemUpgradeResources = null!;
    public RewardItem RewardItem = null!;
    public PriceItem RewardItemBuy = null!;
    public PriceItem CostItem = null!;
    public EffectPlayer FxTarget = null!;

    private ActivityStateData Today => ActivityPageWnd.StateOf(companion);

    /// <summary>Whether playing with the companion is free, as it is the first time of a day. Further times cost a video.</summary>
    private bool IsFree => Today.Left >= ActivityConfigTable.Instance.Get((int)companion)?.MaxCount;

    public override void UnInit()
    {
        RedPointManager.Instance.Request();
        base.UnInit();
    }

    public override void OnRefresh()
    {
        if (CompanionRules.RowOf(Player, companion) is not { } row) return;
        var texts = LanguageManager.Instance;
        var exp = CompanionRules.ExpOf(Player, companion);
        var next = CompanionRules.RowOf(Player, companion, above: 1);
        var isHighest = next is null;
        var needsExp = exp < row.NeedExp;
        ImageIcon.Load(row.Icon);
        TextName.Text = texts.LanguageFormat("animal.level", texts.GetValue(row.Name), row.Level);
        SliderExp.Value = isHighest ? 1 : (float)exp / row.NeedExp;
        TextExp.Text = isHighest ? texts.GetValue("build.highest") : needsExp ? $"{exp}/{row.NeedExp}" : texts.GetValue("animal.ready");
        ShowValues(row, next);
        ShowGifts(row, isReady: !isHighest && !needsExp);
        ShowButtons(isHighest, needsExp);
    }

    /// <summary>Shows what the companion adds to the attributes of all heroes, and what its next level adds to that.</summary>
    private void ShowValues(AnimalConfig row, AnimalConfig? next)
    {
        (EPA Attribute, int Now, int? Then)[] values =
            [(EPA.Health, row.Health, next?.Health), (EPA.Damage, row.Damage, next?.Damage), (EPA.Defense, row.Defense, next?.Defense)];
        UIItemUpgradeResources.Fill(values, (line, shown) =>
        {
            var gain = shown.Then is { } then ? FormatBonus(then - shown.Now) : "";
            line.BindGain($"icon/attr/{shown.Attribute}", LanguageManager.Instance.GetValue($"attr.{shown.Attribute}"), FormatBonus(shown.Now), gain);
        });
    }

    /// <summary>Formats a bonus. The fox adds fixed values; the cat adds a share per mille, which is shown as per cent.</summary>
    private string FormatBonus(int value) => companion == ActivityType.AnimalFox ? $"+{value}" : $"+{value * 0.1f:0.#}%";

    /// <summary>Shows what the companion finds. When it is ready for its next level, shows the presents and the price of that level instead.</summary>
    private void ShowGifts(AnimalConfig row, bool isReady)
    {
        var hasPresent = isReady && row.BreakRewards.Count > 0;
        TextGifts.Key = hasPresent ? "animal.present" : "animal.finds";
        RewardItem.Fill(hasPresent ? row.BreakRewards : row.ShownRewards);
        CostItem.Show(isReady ? row.UpgradeCost : []);
    }

    private void ShowButtons(bool isHighest, bool needsExp)
    {
        var isUnlocked = FeatureUnlock.IsOpen(feature, Player);
        TextLock.SetActive(!isUnlocked);
        if (!isUnlocked) TextLock.Text = FeatureUnlock.LockedText(feature);
        ButtonBreak.SetActive(isUnlocked && !isHighest && !needsExp);
        ButtonInteraction.SetActive(isUnlocked && !isHighest && needsExp);
        ButtonFeed.SetActive(isUnlocked && !isHighest && needsExp);

        ButtonInteraction.Interactable = Today.Left > 0;
        ImageAd.SetActive(Today.Left > 0 && !IsFree);
        NotifyInteraction.SetActive(IsFree);
        TextCountInteraction.Text = LanguageManager.Instance.LanguageFormat("camp.left", Today.Left);

        var food = CompanionRules.FoodOf(Today);
        ButtonFeed.Interactable = food is not null;
        RewardItemBuy.SetActive(food is not null);
        if (food is not null) RewardItemBuy.Bind(food);
        TextCountFeed.Text = LanguageManager.Instance.LanguageFormat("camp.left", CompanionRules.MealsLeft(Today));
    }

    private void OnClickButtonInteraction()
    {
        if (IsFree) Interact();
        else AdManager.Instance.ShowRewardedAd(Interact);
    }

    private void Interact()
    {
        var today = Today;
        Do([], interact, Protocol.Request(interact, CompanionRules.Play), player => CompanionRules.DoPlay(player, today), "companion-1", "snd/pet");
    }

    private void OnClickButtonFeed()
    {
        var today = Today;
        if (CompanionRules.FoodOf(today) is { } food)
            Do([food], interact, Protocol.Request(interact, CompanionRules.Feed), player => CompanionRules.DoFeed(player, today), "companion-2", "snd/pet");
    }

    private void OnClickButtonBreak()
    {
        if (CompanionRules.RowOf(Player, companion)?.UpgradeCost is not { } price) return;
        Do(price, breakThrough, Protocol.Request(breakThrough), player => CompanionRules.DoBreakThrough(player, companion), "companion-3", "snd/upgrade");
    }

    /// <summary>Sends a request. When it succeeds, the companion shows with an effect and a sound that it is pleased.</summary>
    private void Do(List<GoodsEntry> price, EOpCode code, RequestMessage request, Func<PlayerData, string> rule, string effect, string sound) =>
        Spend(price, code, request, rule, () =>
        {
            AudioPoolManager.Instance.PlaySound(sound);
            if (!IsDestroyed) FxTarget.Play($"fx/window/{effect}");
        });
}

public sealed class HookFoxWnd()
    : CompanionWnd(ActivityType.AnimalFox, FeatureIds.Fox, EOpCode.RequestFoxFeedCmd, EOpCode.RequestFoxBreakCmd);

public sealed class HookCatWnd()
    : CompanionWnd(ActivityType.AnimalCat, FeatureIds.Cat, EOpCode.RequestCatFeedCmd, EOpCode.RequestCatBreakCmd);
