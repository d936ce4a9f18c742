using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Frame.Options;

/// Chooses how much is drawn, from the player's options and the machine.
public sealed class TvQualitySettings
{
    /// What the scenes draw on one level.
    /// <param name="m_targetFrameRate">While nobody touches anything.</param>
    /// <param name="m_3DDpi">Pixels per inch of the game's scene; what the screen has more is filled by enlarging.</param>
    /// <param name="m_antialiasing">Samples for each pixel of the game's scene.</param>
    /// <param name="m_cutSceneRenderTargetPercent">Size of the pictures of guardians.</param>
    /// <param name="m_showGuardiansOnAllMarches">Also on those of strangers.</param>
    public sealed record Setting(
        int m_targetFrameRate, int m_targetFrameRateAtInput, int m_maximumShaderLod, bool m_shadows, bool m_showCitizens, int m_3DDpi, int m_antialiasing,
        int m_cutSceneRenderTargetPercent, bool m_showGuardiansOnAllMarches);

    public sealed class ChangedSignal : Signal<Setting>;

    /// Low is what a processor without graphics card can just draw.
    static readonly Setting[] s_settings =
    [
        new(30, 60, 200, m_shadows: false, m_showCitizens: false, m_3DDpi: 48, m_antialiasing: 1, 50, m_showGuardiansOnAllMarches: false),
        new(60, 60, 300, m_shadows: false, m_showCitizens: true, m_3DDpi: 160, m_antialiasing: 2, 75, m_showGuardiansOnAllMarches: false),
        new(60, 60, 600, m_shadows: true, m_showCitizens: true, m_3DDpi: 240, m_antialiasing: 4, 100, m_showGuardiansOnAllMarches: true),
    ];

    int m_currentLevel = -1;

    [Inject] public ChangedSignal Changed { get; set; }
    [Inject] public OptionsModel Options { get; set; }
    [Inject] public OptionChangedSignal OptionChanged { get; set; }

    /// Also for scenes that are looked at alone: these are drawn in full.
    public static Setting CurrentSetting => s_settings[Math.Min(Quality.Level, s_settings.Length - 1)];

    /// Before the options are loaded: while that happens, the machine's own choice is found.
    public void Initialize()
    {
        UpdateQuality();
        OptionChanged.AddListener(OnOptionChanged);
    }

    void OnOptionChanged(OptionsModel.Option option, float value, bool on)
    {
        if (option is OptionsModel.Option.SaveBattery or OptionsModel.Option.HighQuality) UpdateQuality();
    }

    void UpdateQuality()
    {
        int detected = QualityDetection.DetectQuality();
        bool savesBattery = Options.GetOptionBool(OptionsModel.Option.SaveBattery);
        UiOpenCloseAnimator.EnableUiAnimations = !savesBattery;
        if (savesBattery) Apply(QualityDetection.Q_SAVEBATTERY);
        else if (Options.GetOptionBool(OptionsModel.Option.HighQuality)) Apply(QualityDetection.Q_HIGH);
        else if (Options.GetOptionFloat(OptionsModel.Option.HighQuality) >= 0) Apply(Math.Min(detected, QualityDetection.Q_MEDIUM));
        else Options.SetOption(OptionsModel.Option.HighQuality, detected == QualityDetection.Q_HIGH);     // which leads here again
    }

    void Apply(int level)
    {
        if (level == m_currentLevel) return;
        Quality.Level = m_currentLevel = level;
        Quality.MaxShaderLod = CurrentSetting.m_maximumShaderLod;
        App.TargetFrameRate = CurrentSetting.m_targetFrameRate;
        Changed.Dispatch(CurrentSetting);
    }
}
