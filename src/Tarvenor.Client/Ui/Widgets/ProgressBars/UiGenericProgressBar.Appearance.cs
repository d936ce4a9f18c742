/*
 * Applies a configuration to the bar: its picture, colour, sparks and visible value display. On
 * waking, the bar takes the predefined settings of its type or, if there are none, keeps the
 * configuration it was built with. The setters for icon, colour and kind of value also record
 * their choice in m_instanceConfig, so a later UpdateByInstanceConfig shows the same state again.
 */
using Tarvenor.Ui.Widgets.Flights;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.ProgressBars;

/// <summary>The bar's colour, icon and kind of value.</summary>
public sealed partial class UiGenericProgressBar
{
    /// <summary>
    /// The numbers index the colour table in ProgressBarSettings, so a new value needs an entry
    /// there at the same position.
    /// </summary>
    public enum Color
    {
        Blue = 0,
        Orange = 1,
        Purple = 2,
        Green = 3,
        Darkblue = 4,
        Myself = 5,
        Ally = 6,
        Enemy = 7,
        CanRequestHelp = 8,
        CanBuySpeedUp = 9,
        CanInstantFinish = 10,
        GuardianResurrect = 11,
        GuardianXP = 12,
        Vip = 13,
    }

    public enum ValueType
    {
        None = 0,
        LimitedAmount = 1,
        Percent = 2,
        Time = 3,
    }

    public enum ProgressAppearanceType
    {
        None = 0,
        Load = 1,
        Health = 2,
        TimerDefault = 3,
        AllianceHelp = 4,
        Shield = 5,
        Level = 6,
        GuardianMaterial = 7,
        GuardianXP = 8,
        SacrificeTime = 9,
    }

    [Authored] public ProgressBarConfig m_instanceConfig = new();
    [Authored] public UiIcon? m_icon;
    [Authored] public RectTransform m_iconRect;
    [Authored] public Text? m_iconText;
    /// <summary>Sparks at the edge of the fill, created when a colour first needs them.</summary>
    [Authored] ParticleSystem? m_particleSystem;

    public UiIcon? Icon => m_icon;
    public Color GetColor() => m_instanceConfig.m_barColor;

    /// <summary>Returns false for a type without predefined settings.</summary>
    public bool SetPredefined(ProgressAppearanceType type)
    {
        SetIconText("");
        if (!ProgressBarSettings.Find(type, out var config)) return false;
        // Replaces the whole configuration, so an icon or colour set earlier is lost.
        m_instanceConfig = config;
        UpdateByInstanceConfig();
        return true;
    }

    public void UpdateByInstanceConfig()
    {
        ShowIcon();
        SetColor(m_instanceConfig.m_barColor);
        SetValueType(m_instanceConfig.m_valueType);
    }

    public UiIcon? SetIcon(Sprite? sprite)
    {
        m_instanceConfig.m_optionalIcon = sprite;
        m_instanceConfig.m_icon = UiIcon.DataType.Invalid;
        return ShowIcon();
    }

    public UiIcon? SetIcon(UiIcon.DataType type)
    {
        // The sprite has to go, because ShowIcon prefers it to the kind.
        m_instanceConfig.m_optionalIcon = null;
        m_instanceConfig.m_icon = type;
        return ShowIcon();
    }

    public void SetIconText(string text)
    {
        if (m_iconText.Exists()) m_iconText!.Value = text;
    }

    public void SetColor(Color color)
    {
        m_instanceConfig.m_barColor = color;
        m_bar.Color = ProgressBarSettings.ColorOf(color);
        EnableParticleSystem(ProgressBarSettings.Sparkles(color));
    }

    public void EnableParticleSystem(bool enable)
    {
        if (enable && m_particleSystem == null)
        {
            m_particleSystem = Glitter.On(m_highlight, perSecond: 10, new(4, 10));
            m_particleSystem.PlayOnWake = true;
        }
        m_particleSystem?.SceneObject.SetActive(enable);
        // Starts the sparks only if they are not playing yet, so setting the same colour
        // repeatedly does not call Play again.
        if (enable && m_particleSystem is { IsPlaying: false } sparks) sparks.Play();
    }

    public void SetValueType(ValueType type)
    {
        m_instanceConfig.m_valueType = type;
        // Choosing a kind also ends the hiding of values. UnhideValues relies on this.
        m_valuesHidden = false;
        m_relativeValue?.SceneObject.SetActive(type == ValueType.Percent);
        m_progressValues.SceneObject.SetActive(type is ValueType.Time or ValueType.LimitedAmount);
        // ShowValue reads this flag to decide whether the formatter gets the time left or the
        // missing amount.
        m_progressValues.m_isTimeProgress = type == ValueType.Time;
        m_progressValues.ResetVisibility();
    }

    protected override void OnWake()
    {
        base.OnWake();
        // Read the flag first: both branches below end in SetValueType, which clears it.
        // HideValues can then hide the displays again instead of returning early.
        bool hidesValues = m_valuesHidden;          // since the screen was built
        if (!SetPredefined(m_instanceConfig.m_fixedAppearanceType)) UpdateByInstanceConfig();
        if (hidesValues) HideValues();
    }

    UiIcon? ShowIcon()
    {
        if (!m_icon.Exists()) return null;
        if (m_instanceConfig.m_optionalIcon is { } sprite) m_icon!.ShowSprite(sprite);
        else m_icon!.ShowKind(m_instanceConfig.m_icon);
        m_iconRect.LocalScale = new(m_instanceConfig.m_iconScale == 0 ? 1 : m_instanceConfig.m_iconScale);
        var bar = m_bar.SceneObject.Rect!;          // begins below the middle of the icon
        // With an icon 40 wide the bar starts at 20; with an inactive icon it starts at 0, which
        // leaves no gap.
        bar.OffsetMin = bar.OffsetMin with { X = m_icon.SceneObject.ActiveSelf ? m_iconRect.Size.X / 2 : 0 };
        return m_icon;
    }
}
