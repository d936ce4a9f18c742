namespace Tarvenor.Frame.Options;

/// Something in a scene that looks otherwise on another level of quality.
public abstract class TvQualityListener : View
{
    [Inject] public TvQualitySettings.ChangedSignal? QualityChanged { get; set; }

    protected abstract void NotifyQualityChanged(TvQualitySettings.Setting setting);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        QualityChanged?.AddListener(NotifyQualityChanged);
        NotifyQualityChanged(TvQualitySettings.CurrentSetting);
    }

    protected override void OnDisabled()
    {
        QualityChanged?.RemoveListener(NotifyQualityChanged);
        base.OnDisabled();
    }
}
