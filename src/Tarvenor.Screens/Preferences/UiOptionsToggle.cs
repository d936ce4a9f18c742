/*
 * Binds one switch to the option set in m_option and keeps both in step. A change by the player
 * goes through OnToggled into OptionsModel; changes of the option or of the quality come back as
 * signals that mark the view dirty, and UpdateContent then reads IsOn again. High quality and
 * battery saving are read from the current quality level instead of their stored values, and
 * shadows fall back to the current setting while their stored value is below zero.
 */
using Tarvenor.Frame.Options;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Frame.Options.OptionsModel;

namespace Tarvenor.Ui.Screens.Preferences;

/// <summary>The switch for one option.</summary>
public sealed class UiOptionsToggle : UiServerDrivenView, IPointerClick
{
    [Inject] public OptionsModel Options { get; set; }
    [Inject] public OptionChangedSignal OptionChanged { get; set; }
    [Inject] public TvQualitySettings QualitySettings { get; set; }

    [Authored] public Option m_option;
    [Authored] public Toggle m_toggle;

    /// <summary>Also shows values that were detected instead of chosen.</summary>
    bool IsOn => m_option switch
    {
        Option.HighQuality => Quality.Level == QualityDetection.Q_HIGH,
        Option.SaveBattery => Quality.Level == QualityDetection.Q_SAVEBATTERY,
        Option.Shadows when Options.GetOptionFloat(Option.Shadows) < 0 => TvQualitySettings.CurrentSetting.m_shadows,
        _ => Options.GetOptionBool(m_option),
    };

    /// <summary>Where only the lowest quality suits the machine, switching this off would change nothing.</summary>
    bool CannotBeSwitchedOff => m_option == Option.SaveBattery && QualityDetection.DetectQuality() == QualityDetection.Q_LOW;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Set silently because a raised Changed event would run OnToggled and store a merely
        // detected value as the player's choice.
        m_toggle.SetSilently(IsOn);
        // Locked only while it is on. On a machine detected as Q_LOW, a battery switch that is off
        // can still be switched on.
        m_toggle.Interactable = !(IsOn && CannotBeSwitchedOff);
    }

    /// <summary>Explains why the switch cannot be used.</summary>
    public void OnPointerClick(PointerEvent e)
    {
        // The texts can name battery saving outright, since CannotBeSwitchedOff is false for all
        // other options.
        if (!m_toggle.Interactable) ToolTip?.Open("base.options.SaveBattery", "base.options.save_battery_needed", null, null, localize: true);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_toggle.Changed += OnToggled;
        OptionChanged.AddListener(OnOptionChanged);
        // The quality level decides what the switches for high quality, battery saving and
        // undecided shadows show, even if their own option has not changed.
        QualitySettings.Changed.AddListener(OnQualityChanged);
    }

    protected override void RemoveListeners()
    {
        m_toggle.Changed -= OnToggled;
        OptionChanged.RemoveListener(OnOptionChanged);
        QualitySettings.Changed.RemoveListener(OnQualityChanged);
        base.RemoveListeners();
    }

    /// <summary>High quality and battery saving exclude each other. Both reset the option for shadows to the default of the new quality.</summary>
    void OnToggled(bool on)
    {
        // The opposite option becomes undecided, not off, and this happens before the new choice
        // is stored, so the two are not stored as on together.
        if (on && m_option == Option.HighQuality) Options.SetOption(Option.SaveBattery, NOT_CHOSEN);
        if (on && m_option == Option.SaveBattery) Options.SetOption(Option.HighQuality, NOT_CHOSEN);
        Options.SetOption(m_option, on);
        ErrorTracking.LogFormat("UiOptionsToggle.OnClick - Option: {0} - Value: {1}", m_option, on);
        // The other options do not affect the quality level, so a forced quality and the choice
        // for shadows stay untouched.
        if (m_option is not (Option.HighQuality or Option.SaveBattery)) return;
        QualitySettings.EndForcedQuality();
        Options.SetOption(Option.Shadows, NOT_CHOSEN);
    }

    void OnOptionChanged(Option option, float value, bool on)
    {
        if (option == m_option) NotifyDirty();
    }

    void OnQualityChanged(TvQualitySettings.Setting setting) => NotifyDirty();
}
