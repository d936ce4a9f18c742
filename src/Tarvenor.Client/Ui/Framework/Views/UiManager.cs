using Tarvenor.Frame.Services;
using Tarvenor.Services.Logging;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Drives the interface. It runs last in each frame, so that a change is visible in the frame in which it happened.</summary>
[FrameOrder(1000), LateOrder(1000)]
public sealed class UiManager : UiView
{
    static UiManager? s_uiManager;

    readonly List<UiServerDrivenView> m_viewsToAdd = [];
    readonly bool m_destroySelf;
    SoundSource? m_audioSource;
    Camera? m_sceneCamera;
    int m_waitingForServiceResponse;

    static UiManager() => Statics.OnReset(Reset);

    public UiManager()
    {
        if (s_uiManager.Exists()) m_destroySelf = true;
        else s_uiManager = this;
    }

    [Inject] public IUiSelectionModel UiSelectionModel { get; set; }
    [Inject] public IUiLogicData LogicData { get; set; }
    [Inject] public IUiServerDrivenViewManager? ServerDrivenViewManager { get; set; }
    [Inject] public ServiceWaitingForResponseSignal WaitingForResponseSignal { get; set; }

    [Authored] public CameraFade m_cameraFade;
    [Authored] public Canvas m_canvas;
    /// <summary>The camera that renders the interface.</summary>
    [Authored] public Camera m_uiCamera;
    /// <summary>Blocks all pointer input while it is active.</summary>
    [Authored] public SceneObject m_invisibleClickCatcher;
    /// <summary>The arrow that shows the player where to click.</summary>
    [Authored] public TutorialIndicatorArrow m_indicatorArrow;

    public static UiManager? Instance
    {
        get
        {
            if (!InstanceExists) Logger.Error(null, "Ui Manager doesn't exist yet");
            return s_uiManager;
        }
    }
    public static bool InstanceExists => s_uiManager.Exists();

    /// <summary>Forgets the instance at logout; the reloaded main scene creates a new one.</summary>
    public static void Reset() => s_uiManager = null;

    /// <summary>True while a service is waiting for the server. Submit buttons ignore clicks meanwhile.</summary>
    public bool WaitingForServiceResponse => m_waitingForServiceResponse > 0;

    public void AddServerDrivenView(UiServerDrivenView view)
    {
        if (ServerDrivenViewManager != null) ServerDrivenViewManager.Add(view);
        else m_viewsToAdd.Add(view);
    }

    public void RemoveServerDrivenView(UiServerDrivenView view)
    {
        if (ServerDrivenViewManager != null) ServerDrivenViewManager.Remove(view);
        else m_viewsToAdd.Remove(view);
    }

    /// <summary>Returns false if the view has to refresh itself.</summary>
    public bool NotifyServerDrivenViewDirty(UiServerDrivenView view) => ServerDrivenViewManager?.NotifyDirty(view) ?? false;

    /// <summary>The image that shows the 3D scene.</summary>
    public UiSceneImage? SceneImage { get; private set; }
    public static bool SceneRenderingEnabled => InstanceExists && s_uiManager!.SceneImage.OrNone() is { SceneRenderingEnabled: true };
    public static bool IsCameraFadePlaying => InstanceExists && s_uiManager!.m_cameraFade.OrNone() is { PlayingAnimation: true };
    public static bool IsCatchingClicks => InstanceExists && s_uiManager!.m_invisibleClickCatcher.OrNone() is { ActiveSelf: true };
    /// <summary>The root canvas.</summary>
    public Canvas Canvas => m_canvas;
    public WmFogEffect FogEffect => GetOrAdd<WmFogEffect>();

    public void SetSceneCamera(Camera camera, UiSceneImage sceneImage) => (m_sceneCamera, SceneImage) = (camera, sceneImage);
    public Camera? GetSceneCamera() => m_sceneCamera.OrNone();

    /// <summary>Full-screen dialogs call this to stop rendering the 3D scene behind them.</summary>
    public void EnableSceneRendering(bool enabled, bool visible)
    {
        if (SceneImage.OrNone() is not { } image) return;
        image.SceneRenderingEnabled = enabled;
        image.IsVisible = visible;
    }

    /// <summary>Covers the picture of the scene with clouds.</summary>
    public void SetFogIntensity(float intensity)
    {
        if (SceneImage.OrNone()?.m_fogTarget is { } target) FogEffect.SetFogIntensity(intensity, target);
    }

    public void FadeOut(Action? onFadeOutFinished, bool abortRunningFade = false) => m_cameraFade.FadeOut(onFadeOutFinished, abortRunningFade);
    public void FadeIn(Action? onFadeInFinished, bool abortRunningFade = false) => m_cameraFade.FadeIn(onFadeInFinished, abortRunningFade);

    public void PlayAudio(SoundClip clip, float volume) => m_audioSource.OrNone()?.PlayOnce(clip, volume);

    public override void PostConstruct()
    {
        Publish();          // All views of the scene wake before the first one is enabled.
        for (int i = m_viewsToAdd.Count - 1; i >= 0; i--) ServerDrivenViewManager!.Add(m_viewsToAdd[i]);
        m_viewsToAdd.Clear();
        WaitingForResponseSignal.AddListener(OnWaitingForResponse);
        base.PostConstruct();
    }

    protected override void PreDestruct() => WaitingForResponseSignal.RemoveListener(OnWaitingForResponse);

    protected override void OnWake()
    {
        if (m_destroySelf)
        {
            Life.Destroy(this);
            return;
        }
        m_audioSource = Get<SoundSource>();
        base.OnWake();
    }

    protected override void OnEnabled()
    {
        Publish();
        base.OnEnabled();
    }

    protected override void OnFrame() => ServerDrivenViewManager?.Process();
    protected override void OnLateFrame() => UiSkin.ProcessDirtySkins();

    void Publish() => (Data, SelectionModel) = (LogicData, UiSelectionModel);
    void OnWaitingForResponse(bool waits) => m_waitingForServiceResponse += waits ? 1 : -1;
}
