namespace Tarvenor.Frame.Options;

/// Sets whether a light casts shadows.
public sealed class TvLightSettings : TvShadowListener
{
    [Authored] public Light m_light;

    protected override void NotifyShadowsChanged(bool areCast) => m_light.CastShadows = areCast;
}
