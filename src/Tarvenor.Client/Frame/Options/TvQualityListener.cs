namespace Tarvenor.Frame.Options;

/// <summary>Base class of components that depend on the graphics quality.</summary>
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

    /// <summary>Unsubscribes only here, because an object that was disabled by a low quality must be notified of a higher one.</summary>
    protected override void OnDestroyed()
    {
        QualityChanged?.RemoveListener(NotifyQualityChanged);
        base.OnDestroyed();
    }
}
