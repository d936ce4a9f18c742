namespace Tarvenor.Frame.Options;

/// <summary>Sets whether a light casts shadows.</summary>
public sealed class TvLightSettings : TvShadowListener
{
    [Authored] public Light m_light;

    protected override void NotifyShadowsChanged(bool areCast) => m_light.CastShadows = areCast;
}
