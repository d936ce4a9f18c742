namespace Tarvenor.Frame.Options;

/// On a glare of light: it is only there on the levels of quality that can afford it.
public sealed class TvFlareSettings : TvQualityListener
{
    protected override void NotifyQualityChanged(TvQualitySettings.Setting setting) => SceneObject.SetActive(setting.m_enableFlares);
}
