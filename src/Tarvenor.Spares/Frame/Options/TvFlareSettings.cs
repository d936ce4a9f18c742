namespace Tarvenor.Frame.Options;

/// <summary>Enables a lens flare only on quality levels that allow it.</summary>
public sealed class TvFlareSettings : TvQualityListener
{
    protected override void NotifyQualityChanged(TvQualitySettings.Setting setting) => SceneObject.SetActive(setting.m_enableFlares);
}
