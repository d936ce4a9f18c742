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

    /// Not before: what a low level has switched off has to hear of a higher one.
    protected override void OnDestroyed()
    {
        QualityChanged?.RemoveListener(NotifyQualityChanged);
        base.OnDestroyed();
    }
}
