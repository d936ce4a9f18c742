namespace Tarvenor.Frame.Options;

/// <summary>Base class of components that depend on whether lights cast shadows:
/// by the player's option, or by the quality level if the player has not chosen.</summary>
public abstract class TvShadowListener : TvQualityListener
{
    [Inject] public OptionsModel? Options { get; set; }
    [Inject] public OptionChangedSignal? OptionChanged { get; set; }

    protected abstract void NotifyShadowsChanged(bool areCast);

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
        NotifyShadowsChanged(isChosen ? Options!.GetOptionBool(OptionsModel.Option.Shadows) : TvQualitySettings.CurrentSetting.m_shadows);
    }
}
