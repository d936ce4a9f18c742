using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Frame.Options;

/// <summary>Selects the quality level from the player's options and the detected one.</summary>
public sealed class TvQualitySettings
{
    /// <summary>The rendering settings of a quality level.</summary>
    /// <param name="m_targetFrameRate">The frame rate without input.</param>
    /// <param name="m_3DDpi">The resolution of the 3D scene in pixels per inch. It is scaled up to the resolution of the screen.</param>
    /// <param name="m_antialiasing">Samples per pixel of the 3D scene.</param>
    /// <param name="m_cutSceneRenderTargetPercent">The resolution of guardian pictures.</param>
    /// <param name="m_showGuardiansOnAllMarches">Whether the marches of other players show their guardians, too.</param>
    /// <param name="m_reduce3DFps">Renders the 3D scene in every second frame. Unused, because dragging the city would stutter.</param>
    public sealed record Setting(
        int m_targetFrameRate, int m_targetFrameRateAtInput, int m_maximumShaderLod, bool m_shadows, bool m_showCitizens, int m_3DDpi, int m_antialiasing,
        int m_cutSceneRenderTargetPercent, bool m_showGuardiansOnAllMarches, bool m_enableFlares, bool m_enableUiAnimations = true,
        bool m_reduce3DFps = false);

    public sealed class ChangedSignal : Signal<Setting>;

    /// <summary>The lowest level is chosen for software rendering.</summary>
    static readonly Setting[] s_settings =
    [
        new(30, 60, 200, m_shadows: false, m_showCitizens: false, m_3DDpi: 48, m_antialiasing: 1,
            50, m_showGuardiansOnAllMarches: false, m_enableFlares: false),
        new(60, 60, 300, m_shadows: false, m_showCitizens: true, m_3DDpi: 160, m_antialiasing: 2,
            75, m_showGuardiansOnAllMarches: false, m_enableFlares: false),
        new(60, 60, 600, m_shadows: true, m_showCitizens: true, m_3DDpi: 240, m_antialiasing: 4, 100, m_showGuardiansOnAllMarches: true, m_enableFlares: true),
    ];

    int m_currentLevel = -1;

    [Inject] public ChangedSignal Changed { get; set; }
    [Inject] public OptionsModel Options { get; set; }
    [Inject] public OptionChangedSignal OptionChanged { get; set; }

    /// <summary>Scenes that are opened alone, without options, use the highest level.</summary>
    public static Setting CurrentSetting => s_settings[Math.Min(Quality.Level, s_settings.Length - 1)];

    public static int GetTargetFrameRate() => CurrentSetting.m_targetFrameRate;
    public static int GetTargetFrameRataAtInput() => CurrentSetting.m_targetFrameRateAtInput;

    /// <summary>Setting the current level again raises no signal.</summary>
    public int QualityLevel
    {
        get => Quality.Level;
        set
        {
            Quality.Level = value;
            if (Quality.Level == m_currentLevel) return;
            m_currentLevel = Quality.Level;
            ApplyQualitySetting(CurrentSetting);
            Changed.Dispatch(CurrentSetting);
        }
    }

    public static void ApplyQualitySetting(Setting setting)
    {
        Quality.MaxShaderLod = setting.m_maximumShaderLod;
        App.TargetFrameRate = setting.m_targetFrameRate;
        UiOpenCloseAnimator.EnableUiAnimations = setting.m_enableUiAnimations;
    }

    /// <summary>Call this before the options are loaded, because loading them can request the detected quality.</summary>
    public void Initialize()
    {
        UpdateQuality();
        OptionChanged.AddListener(OnOptionChanged);
    }

    public void UpdateQuality()
    {
        int detected = QualityDetection.DetectQuality();
        if (ClientSettings.Current.ForcedQuality is { } forced) QualityLevel = forced;
        else if (Options.GetOptionBool(OptionsModel.Option.SaveBattery)) QualityLevel = QualityDetection.Q_SAVEBATTERY;
        else if (Options.GetOptionBool(OptionsModel.Option.HighQuality)) QualityLevel = QualityDetection.Q_HIGH;
        else if (Options.GetOptionFloat(OptionsModel.Option.HighQuality) >= 0) QualityLevel = Math.Min(detected, QualityDetection.Q_MEDIUM);
        else Options.SetOption(OptionsModel.Option.HighQuality, detected == QualityDetection.Q_HIGH);     // which calls this method again
    }

    /// <summary>Lets the options decide again after the command line has forced a level.</summary>
    public void EndForcedQuality()
    {
        ClientSettings.Current = ClientSettings.Current with { ForcedQuality = null };
        UpdateQuality();
    }

    void OnOptionChanged(OptionsModel.Option option, float value, bool on)
    {
        if (option is OptionsModel.Option.SaveBattery or OptionsModel.Option.HighQuality) UpdateQuality();
    }
}
