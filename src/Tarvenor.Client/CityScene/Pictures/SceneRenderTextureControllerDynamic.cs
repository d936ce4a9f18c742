namespace Tarvenor.CityScene.Pictures;

/// <summary>Creates a texture for a camera and shows it in an image.</summary>
public sealed class SceneRenderTextureControllerDynamic : SceneRenderTextureControllerBase
{
    [Authored] public RawImage m_uiTargetTexture;

    public void Setup(Camera camera)
    {
        m_uiTargetTexture.Texture = m_renderTexture ??= new(1, 1);
        m_camera = camera;
        SetupRenderTexture();
        UpdateRenderTextureSize();
        camera.Target = m_renderTexture;
    }

    protected override void OnDestroyed() => Life.Destroy(m_renderTexture);
}
