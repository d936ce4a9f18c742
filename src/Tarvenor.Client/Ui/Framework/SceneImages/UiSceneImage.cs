using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.SceneImages;

/// Shows the scene of the game inside the interface. After each change of scene it takes over the new scene's camera.
public sealed class UiSceneImage : UiView
{
    readonly List<SceneObject> m_roots = [];
    readonly List<Camera> m_cameras = [];
    readonly RenderTexture m_targetTexture = new(1, 1);
    [Authored] public RawImage m_renderTarget;
    Camera? m_currentSceneCamera;
    bool m_sceneRenderingEnabled = true;

    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public UiSceneRenderingChanged OnSceneRenderingChangedSignal { get; set; }

    /// Whether the scene is drawn; else its last picture stands still.
    public bool SceneRenderingEnabled
    {
        get => m_sceneRenderingEnabled;
        set
        {
            m_sceneRenderingEnabled = value;
            OnSceneRenderingChangedSignal.Dispatch(value);
        }
    }

    public bool IsVisible { get => SceneObject.ActiveSelf; set => SceneObject.SetActive(value); }

    public void SetupSceneCamera()
    {
        if (GetSceneCamera() is not { } camera) return;
        m_currentSceneCamera = camera;
        SetupRenderTexture(camera);
        camera.CullingMask &= ~Layers.Bit(Layers.Ui);
        camera.SceneObject.SetActive(true);
        UiManager.SetSceneCamera(camera, this);
    }

    /// Where a point of the scene is seen, in the space of this view's parent. False without a camera.
    public bool ConvertWorldPosToUiPos(out Vector2 uiPos, Vector3 worldPos)
    {
        uiPos = default;
        if ((UiManagerExists ? UiManager.GetSceneCamera() : Camera.Main) is not { } camera) return false;
        uiPos = ConvertWorldPosToUiPos((RectTransform)Transform, camera, worldPos);
        return true;
    }

    public static Vector2 ConvertWorldPosToUiPos(RectTransform rect, Camera camera, Vector3 worldPos)
    {
        var seen = camera.ToViewport(worldPos);
        var local = rect.Rect.Min + new Vector2(seen.X, seen.Y) * rect.Size;
        var world = rect.ToWorld(new(local, 0));
        var inParent = rect.Parent?.ToLocal(world) ?? world;
        return new(inParent.X, inParent.Y);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SceneSwitchedSignal.AddListener(SetupSceneCamera);
        SetupSceneCamera();
    }

    protected override void OnDisabled() => SceneSwitchedSignal.RemoveListener(SetupSceneCamera);

    protected override void OnLateFrame()
    {
        if (m_currentSceneCamera.OrNone() is not { } camera) return;
        camera.Enabled = m_sceneRenderingEnabled;
        FitTexture();
    }

    protected override void OnDestroyed()
    {
        Life.Destroy(m_targetTexture);
        base.OnDestroyed();
    }

    /// The last one of the scene that shows more than the interface.
    Camera? GetSceneCamera()
    {
        m_roots.Clear();
        Scenes.Active.Roots(m_roots);
        for (int i = m_roots.Count - 1; i >= 0; i--)
        {
            m_cameras.Clear();
            m_roots[i].GetAllInChildren(m_cameras, inactive: true);
            foreach (var camera in m_cameras)
                if (camera.SceneObject.Tag == "MainCamera" && camera.CullingMask != Layers.Bit(Layers.Ui)) return camera;
        }
        return null;
    }

    void SetupRenderTexture(Camera camera)
    {
        FitTexture();
        m_renderTarget.Texture = camera.Target = m_targetTexture;
        m_renderTarget.Color = Color.White;
    }

    void FitTexture()
    {
        var size = ((RectTransform)Transform).Size * (m_renderTarget.Canvas?.ScaleFactor ?? 1);
        int width = Math.Max(1, (int)size.X), height = Math.Max(1, (int)size.Y);
        if (width == m_targetTexture.Width && height == m_targetTexture.Height) return;
        m_targetTexture.Release();
        (m_targetTexture.Width, m_targetTexture.Height) = (width, height);
    }
}
