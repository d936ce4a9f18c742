using Tarvenor.CityScene.Cameras;
using Tarvenor.CityScene.Pictures;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Framework.SceneImages;

/// <summary>Shows the 3D scene behind the interface. After each scene change it takes over the new scene's camera,
/// which renders directly into the window if possible, else into a texture.</summary>
public sealed class UiSceneImage : UiView
{
    const float SOUND_FADE_SECONDS = 0.5f;

    readonly List<SceneObject> m_roots = [];
    readonly List<Camera> m_cameras = [];
    readonly RenderTexture m_targetTexture = new(1, 1);
    [Authored] public DeactivatableRawImage m_renderTarget;
    [Authored] public RawImage? m_fogTarget;
    Camera? m_currentSceneCamera;
    bool m_sceneRenderingEnabled = true, m_isRenderingToBackBuffer;
    int m_renderCounter;

    /// <summary>Renders the scene only in every second frame while the game runs at 60 frames per second or more.</summary>
    [Authored] public bool m_reduceFps;
    /// <summary>The highest resolution of the scene, in dots per inch. On finer screens it is rendered into a smaller texture.</summary>
    [Authored] public int m_targetDpi = 200;
    [Authored] public int m_antialiasing = 1;

    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public UiSceneRenderingChanged OnSceneRenderingChangedSignal { get; set; }
    [Inject] public TvQualitySettings.ChangedSignal QualityChangedSignal { get; set; }

    /// <summary>False if the scene is rendered less often than the interface, or in a lower resolution.</summary>
    public bool CanRenderToBackBuffer => !m_reduceFps && SizePercent == 100;

    /// <summary>If false, the scene's last picture stays visible.</summary>
    public bool SceneRenderingEnabled
    {
        get => m_sceneRenderingEnabled;
        set
        {
            m_sceneRenderingEnabled = value;
            m_renderCounter = 0;
            if (!value)
            {
                TakePicture();
                m_currentSceneCamera.OrNone()?.Enabled = false;         // this view may be hidden before its next frame
            }
            GameSounds.SetVolume(GameSounds.Environment, TvAudioListener.FloatToDecibel(value ? 1 : 0), SOUND_FADE_SECONDS);
            OnSceneRenderingChangedSignal.Dispatch(value);
        }
    }

    public DragAndTapHandler DragAndTapHandler => SceneObject.GetOrAdd<DragAndTapHandler>();

    public bool IsVisible { get => SceneObject.ActiveSelf; set => SceneObject.SetActive(value); }

    public bool ReduceFps
    {
        get => m_reduceFps && App.TargetFrameRate >= 60;
        set => m_reduceFps = value;
    }
    /// <summary>True if the scene is rendered in this frame.</summary>
    public bool HasRendered => !ReduceFps || m_renderCounter % 2 == 1;
    public int TargetDpi
    {
        get => m_targetDpi;
        set
        {
            m_targetDpi = value;
            if (Controller is { } controller) controller.m_renderTargetSizePercent = SizePercent;
        }
    }
    public int Antialiasing
    {
        get => m_antialiasing;
        set
        {
            m_antialiasing = value;
            m_currentSceneCamera.OrNone()?.Antialiasing = value;
            SoftenEdges();
            if (Controller is { } controller) controller.m_antialiasing = value;
        }
    }

    int SizePercent => m_targetDpi < 1 ? 100 : Math.Clamp((int)MathF.Ceiling(m_targetDpi * 100 / Screen.Dpi), 1, 100);
    SceneRenderTextureController? Controller => m_currentSceneCamera.OrNone()?.Get<SceneRenderTextureController>();

    public void SetupSceneCamera()
    {
        if (GetSceneCamera() is not { } camera) return;
        m_currentSceneCamera = camera;
        SetupRenderTexture(camera);
        SoftenEdges();
        camera.CullingMask &= ~Layers.Bit(Layers.Ui);
        SetupCameraInput(camera);
        camera.SceneObject.SetActive(true);
        m_renderCounter = 0;
        UiManager.SetSceneCamera(camera, this);
        TvAudioListener.Instance?.SetAsChildOf(camera.SceneObject);
    }

    /// <summary>The scene's current picture, or the last one while the scene is not rendered.</summary>
    public RenderTexture TakePicture()
    {
        if (m_isRenderingToBackBuffer && m_currentSceneCamera.OrNone() is { } camera)
        {
            SetBackBufferRendering(false, camera);
            camera.Render();
        }
        return m_targetTexture;
    }

    /// <summary>Encodes the scene's current picture as a PNG, in the resolution of the window even if the quality setting is lower.</summary>
    public byte[] TakePng()
    {
        var picture = TakePicture();
        if (SizePercent == 100 || m_currentSceneCamera.OrNone() is not { } camera || Controller is not { } controller) return picture.ToPng();
        Render(100);
        byte[] png = picture.ToPng();
        Render(SizePercent);
        return png;

        void Render(int sizePercent)
        {
            controller.m_renderTargetSizePercent = sizePercent;
            controller.UpdateRenderTextureSize();
            camera.Render();
        }
    }

    public void ApplyQualitySettings(TvQualitySettings.Setting setting)
    {
        ReduceFps = setting.m_reduce3DFps;
        TargetDpi = setting.m_3DDpi;
        Antialiasing = setting.m_antialiasing;
    }

    /// <summary>Converts a point of the scene to the local space of this view's parent. Returns false without a camera.</summary>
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
        QualityChangedSignal.AddListener(ApplyQualitySettings);
        ApplyQualitySettings(TvQualitySettings.CurrentSetting);
        SetupSceneCamera();
    }

    protected override void OnDisabled()
    {
        SceneSwitchedSignal.RemoveListener(SetupSceneCamera);
        QualityChangedSignal.RemoveListener(ApplyQualitySettings);
        if (m_currentSceneCamera.OrNone() is { } camera) SetBackBufferRendering(false, camera);      // else the window would go on showing the scene
    }

    protected override void OnLateFrame()
    {
        if (m_currentSceneCamera.OrNone() is not { } camera) return;
        SetBackBufferRendering(m_sceneRenderingEnabled && CanRenderToBackBuffer, camera);
        camera.Enabled = m_sceneRenderingEnabled && !ReduceFps;
        if (m_sceneRenderingEnabled && ReduceFps && m_renderCounter++ % 2 == 0) camera.RequestRender();
    }

    protected override void OnDestroyed()
    {
        Life.Destroy(m_targetTexture);
        base.OnDestroyed();
    }

    /// <summary>The active scene's main camera. Cameras that only render the interface do not count.</summary>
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

    void SetBackBufferRendering(bool toBackBuffer, Camera camera)
    {
        if (toBackBuffer == m_isRenderingToBackBuffer) return;
        if (!toBackBuffer)
        {
            SetupRenderTexture(camera);
            return;
        }
        m_isRenderingToBackBuffer = true;
        m_renderTarget.SetActive(false);
        (camera.Target, camera.Antialiasing) = (null, m_antialiasing);
    }

    void SetupRenderTexture(Camera camera)
    {
        m_isRenderingToBackBuffer = false;
        m_renderTarget.SetActive(true);
        m_renderTarget.Texture = camera.Target = m_targetTexture;
        m_renderTarget.Color = Color.White;
        var controller = camera.GetOrAdd<SceneRenderTextureController>();
        controller.m_camera = camera;
        controller.m_renderTexture = m_targetTexture;
        controller.m_uiTargetImage = (RectTransform)Transform;
        controller.m_renderTargetSizePercent = SizePercent;
        controller.m_antialiasing = m_antialiasing;
        controller.UpdateRenderTextureSize();
    }

    /// <summary>Where the machine is too slow for antialiasing, a simpler effect takes its place.</summary>
    void SoftenEdges() => m_currentSceneCamera.OrNone()?.GetOrAdd<SoftEdges>().Enabled = m_antialiasing == 1;

    /// <summary>The camera gets its drags from the interface, so that it ignores those on controls in front of the scene.</summary>
    void SetupCameraInput(Camera camera)
    {
        if (camera.Get<CameraInputVexel>() is { } own) Life.DestroyNow(own);
        if (Get<CameraInputSourceVexelUI>() is { } source) camera.GetOrAdd<CameraInputVexelUI>().m_source = source;
        camera.Get<ICameraInputHandler>()?.FindComponents();
    }
}
