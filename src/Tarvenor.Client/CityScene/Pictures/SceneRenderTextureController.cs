namespace Tarvenor.CityScene.Pictures;

/// <summary>Resizes the texture that its camera already has.</summary>
public sealed class SceneRenderTextureController : SceneRenderTextureControllerBase
{
    protected override void OnFirstFrame()
    {
        m_camera ??= Get<Camera>();
        m_renderTexture ??= m_camera?.Target;
        SetupRenderTexture();
    }
}
