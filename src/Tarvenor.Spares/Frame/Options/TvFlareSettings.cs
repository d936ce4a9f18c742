namespace Tarvenor.Frame.Options;

/// Enables a lens flare only on quality levels that allow it.
public sealed class TvFlareSettings : TvQualityListener
{
    protected override void NotifyQualityChanged(TvQualitySettings.Setting setting) => SceneObject.SetActive(setting.m_enableFlares);
}
