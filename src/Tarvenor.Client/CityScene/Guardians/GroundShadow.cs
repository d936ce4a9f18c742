using Tarvenor.Frame.Options;

namespace Tarvenor.CityScene.Guardians;

/// <summary>The soft round shadow of a figure that stands in a light without shadows. Without any, figures seem to float.</summary>
public sealed class GroundShadow : TvShadowListener
{
    [Authored] public SpriteRenderer m_renderer;

    protected override void NotifyShadowsChanged(bool areCast) => m_renderer.Enabled = !areCast;
}
