namespace Tarvenor.Ui.Widgets.Materials;

/// <summary>Passes the placement and far plane of the camera above it to its mesh renderer's material, which uses the shader "World/Starfield".</summary>
public sealed class StarfieldBackdrop : Component
{
    static readonly int s_cameraToWorld = Shader.Id("_Camera2World"), s_farClipPlane = Shader.Id("_farClipPlane");

    Camera? m_cam;
    Material? m_mat;

    protected override void OnEnabled() => Camera.Rendered += OnCameraRendered;
    protected override void OnDisabled() => Camera.Rendered -= OnCameraRendered;

    protected override void OnFirstFrame()
    {
        m_cam = GetInParents<Camera>();
        m_mat = Get<MeshRenderer>()?.SharedMaterial;
        UpdateMaterial();
    }

    void OnCameraRendered(Camera rendered) => UpdateMaterial();

    void UpdateMaterial()
    {
        if (m_mat.OrNone() is not { } material || m_cam.OrNone() is not { } camera) return;
        material.Set(s_cameraToWorld, camera.CameraToWorld);
        material.Set(s_farClipPlane, camera.Far);
    }
}
