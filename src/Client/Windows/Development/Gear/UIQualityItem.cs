namespace Client;

/// <summary>A line about a piece of equipment: one of its values, or an affix in the colour of its quality.</summary>
public sealed class UIQualityItem : TapCell
{
    private const float CountTime = 0.6f;

    public UIImage ImageIcon = null!;
    public UIText TextAttribName = null!, TextAttribValue = null!;
    public UIElement ToggleCheckBox = null!;
    public EffectPlayer Burst = null!;

    private int shownValue;

    /// <summary>Index of the affix that the line shows.</summary>
    public int Index { get; private set; }

    public EItemQuality Quality
    {
        set
        {
            if (value is >= EItemQuality.GREEN and <= EItemQuality.PHANTOM) this.Tone = QualityColors.GetTone(value);
        }
    }

    /// <summary>Whether the player has chosen this affix to be replaced.</summary>
    public bool IsChecked
    {
        set => ToggleCheckBox.SetActive(value);
    }

    /// <summary>Shows a value of the piece. If it has grown since the last call, it counts up to the new number.</summary>
    /// <param name="attribute">The attribute to show.</param>
    /// <param name="values">All values of the piece, including the bonus.</param>
    /// <param name="bonus">Per mille that affixes have added.</param>
    /// <param name="gain">How much the next level adds; 0 if there is none.</param>
    public void Show(EPA attribute, AttributeBlock values, int bonus, int gain = 0)
    {
        var value = values[attribute];
        ImageIcon.Picture = $"icon/attr/{attribute}";
        TextAttribName.Key = UIHelper.GetAttributeKey(attribute, values);
        var added = bonus > 0 ? UIHelper.InGreen($"(+{UIHelper.FormatPercent(bonus)})") + "  " : "";
        var next = gain > 0 ? "  " + UIHelper.InGreen($"+{UIHelper.FormatAttribute(attribute, gain)}") : "";
        Tweens.Kill(this);
        if (shownValue > 0 && value > shownValue) Tweens.Value(shownValue, value, CountTime, Write).On(TweenClock.Unscaled).Id(this);
        else Write(value);

        void Write(int number)
        {
            shownValue = number;
            var text = UIHelper.FormatAttribute(attribute, number);
            TextAttribValue.Text = added + (number < value ? UIHelper.InGreen(text) : text) + next;
        }
    }

    public void Show(AffixLine affix)
    {
        Index = affix.Index;
        Quality = affix.Quality;
        ImageIcon.Picture = affix.IsOpen ? $"rupee:{QualityColors.GetTone(affix.Quality)}" : "plain-padlock:steel";
        TextAttribValue.Style = affix.IsOpen ? "body left" : "body quiet left";
        TextAttribValue.Text = affix.Text;
    }

    /// <summary>Plays an effect for an affix that was just rolled.</summary>
    public void Cheer()
    {
        Burst.Play("fx/window/refine");
        this.RestartTweens();
    }

    protected override void WhenDestroyed() => Tweens.Kill(this);
}
