namespace Tarvenor.CityScene.Pictures;

/// For a camera that has its texture already.
public sealed class SceneRenderTextureController : SceneRenderTextureControllerBase
{
    protected override void OnFirstFrame()
    {
        m_camera ??= Get<Camera>();
        m_renderTexture ??= m_camera?.Target;
        SetupRenderTexture();
    }
}
