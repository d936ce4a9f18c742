namespace Tarvenor.CityScene.Environment;

/// <summary>Adapts the shadow distance to the camera's distance, so that shadows cover the whole city.</summary>
public sealed class OrbitalShadowDistance : Component, ICameraHooks
{
    [Authored] public float m_shadowDistanceFactor = 1.5f;

    public void OnBeforeRender(Camera camera)
    {
        var forward = camera.Transform.Forward with { Y = 0 };
        RenderState.ShadowDistance = camera.Transform.Position.Length() * m_shadowDistanceFactor * forward.Length();
    }

    public void OnAfterRender(Camera camera) { }
}
