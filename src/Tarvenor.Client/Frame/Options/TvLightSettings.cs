namespace Tarvenor.Frame.Options;

/// Sets whether a light casts shadows: by the player's option, or by the quality level if the player has not chosen.
public sealed class TvLightSettings : TvQualityListener
{
    [Authored] public Light m_light;

    [Inject] public OptionsModel? Options { get; set; }
    [Inject] public OptionChangedSignal? OptionChanged { get; set; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        OptionChanged?.AddListener(OnOptionChanged);
    }

    protected override void OnDisabled()
    {
        OptionChanged?.RemoveListener(OnOptionChanged);
        base.OnDisabled();
    }

    protected override void NotifyQualityChanged(TvQualitySettings.Setting setting) => UpdateShadowSetting();

    void OnOptionChanged(OptionsModel.Option option, float value, bool on)
    {
        if (option == OptionsModel.Option.Shadows) UpdateShadowSetting();
    }

    void UpdateShadowSetting()
    {
        bool isChosen = Options != null && Options.GetOptionFloat(OptionsModel.Option.Shadows) >= 0;
        m_light.CastShadows = isChosen ? Options!.GetOptionBool(OptionsModel.Option.Shadows) : TvQualitySettings.CurrentSetting.m_shadows;
    }
}
