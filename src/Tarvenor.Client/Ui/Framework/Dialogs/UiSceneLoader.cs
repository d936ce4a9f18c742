/*
 * Opening a loader for the first time starts a coroutine that loads the scene additively, moves
 * the canvas's children below this object and shows them; later calls reuse those children until
 * they are unloaded. Open and Close record the wanted state in m_opened, and the coroutine reads
 * it once the scene has arrived, so both may be called while loading is under way. Closing goes
 * through the window's animator, whose fade-out event then switches off the canvas and, if so
 * configured, destroys the content. Unloading clears Loaded, which makes the next Open load the
 * scene again.
 */
using System.Collections;
using Tarvenor.Frame.Devices;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Logging;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Loads a dialog when it is first opened: loads its scene, takes over the children of its canvas, and unloads the empty scene.
/// A closed dialog is destroyed when memory runs low.</summary>
public sealed class UiSceneLoader : UiBehaviour, IUiSceneLoader
{
    [Authored] public string m_sceneName = "";
    [Authored] public bool m_unloadOnDisable;
    [Authored] public Canvas? m_screenCanvas;
    [Authored] public Raycaster? m_raycaster;
    [Authored] public bool m_addDialogToStack;
    [Authored] public bool m_addDialogToHistory;
    [Authored] public bool m_disableAfterClose;
    [Authored] public bool m_loadOnEnable;
    /// <summary>Used until the dialog itself has been loaded.</summary>
    [Authored] public bool m_isFullscreen;

    /// <summary>
    /// Stays null until TakeDialog finds one, and is null again after Unload. Content without an
    /// animator is shown by activating the children.
    /// </summary>
    UiOpenCloseAnimator? m_openCloseAnimator;
    IDialogContext? m_context;
    /// <summary>
    /// m_opened is the wanted state, not the visible one: it is already true while the scene loads
    /// and already false while the window fades out.
    /// </summary>
    bool m_opened, m_loadRequested;

    static UiSceneLoader() => Statics.OnReset(() => LoadingCount = 0);

    /// <summary>The number of dialogs being loaded. Scene switches wait until it is 0.</summary>
    public static int LoadingCount { get; set; }

    public bool Loaded { get; private set; }
    public bool Loading { get; private set; }
    public UiDialog? Dialog => m_openCloseAnimator.OrNone() as UiDialog;
    public bool IsFullscreen => m_openCloseAnimator.OrNone()?.IsFullscreen ?? m_isFullscreen;
    public bool IsOpen => m_opened;
    public bool AddDialogToHistory => m_addDialogToHistory;
    public bool AddDialogToStack => m_addDialogToStack;
    public string SceneName => m_sceneName;
    public SceneObject Scenode => SceneObject;

    /// <summary>
    /// A window that is no longer open but still enabled counts too, so it also goes through the
    /// animator's Close.
    /// </summary>
    bool NeedsToBeClosed => m_openCloseAnimator.OrNone() is { } animator && (animator.IsOpen || animator.Enabled);

    /// <summary>
    /// During a load this only stores the state and the context, which Load picks up at its end. A
    /// loaded window that is already open keeps running and is not opened a second time.
    /// </summary>
    public void Open(IDialogContext? context, bool immediate)
    {
        m_opened = true;
        m_context = context;
        if (!Loaded && !m_loadRequested) StartCoroutineInRoutineRunner(Load(immediate));
        else if (Loaded && m_openCloseAnimator.OrNone() is not { IsOpen: true }) OpenScene(immediate);
    }

    /// <summary>
    /// Returns true if the animator was told to close, and false if there was nothing to close, in
    /// which case the canvas is switched off at once.
    /// </summary>
    public bool Close(bool immediate)
    {
        m_opened = false;
        if (!NeedsToBeClosed)
        {
            DisableScreenCanvas();
            return false;
        }
        // A dialog that is closed already will not raise the event again.
        m_openCloseAnimator!.FadeOutFinishedListeners -= DisableScreenCanvasAfterClose;
        // Removing the handler first keeps it subscribed once, however often Close is called
        // before the fade-out ends.
        m_openCloseAnimator.FadeOutFinishedListeners += DisableScreenCanvasAfterClose;
        m_openCloseAnimator.Close(immediate);
        return true;
    }

    public T? GetComponent<T>() where T : class => Get<T>();
    public T? GetComponentInChildren<T>() where T : class => GetInChildren<T>();
    public void GetComponentsInChildren<T>(List<T> components) where T : class => GetAllInChildren(components);

    protected override void OnEnabled()
    {
        if (m_loadOnEnable) Open(null, immediate: false);
    }

    protected override void OnDisabled()
    {
        // An open dialog keeps its canvas enabled, so it is visible again as soon as this object
        // is reactivated.
        if (!m_opened) SetCanvasEnabled(false);
    }

    protected override void OnDestroyed() => LowMemoryManager.OnLowMemory -= HandleLowMemoryWarning;

    IEnumerator Load(bool openImmediate)
    {
        // Set before the wait below, so that a second Open during the wait does not start another
        // load.
        m_loadRequested = true;
        while (SceneManagerEx.IsSceneLoading) yield return null;
        Loading = true;
        // Paired with the decrement in the finally block, which also runs on each early exit;
        // otherwise scene switches would wait forever.
        LoadingCount++;
        try
        {
            Exception? error = null;
            yield return SceneManagerEx.LoadSceneAsync(m_sceneName, LoadMode.Additive, done: e => error = e);
            // The coroutine runs in the routine runner, not on this object, so it can outlive the
            // loader.
            if (!this.Exists()) yield break;
            if (error != null)
            {
                if (m_opened) GiveUp();
                // Leaves the method after the finally block and so skips the restart at the end: a
                // failed load is tried again only by another Open.
                yield break;
            }
            if (!TakeDialog())
            {
                Logger.Error(this, $"The scene {m_sceneName} has no canvas");
                Scenes.Unload(m_sceneName);
                yield break;
            }
            Loaded = true;
            LowMemoryManager.OnLowMemory += HandleLowMemoryWarning;
            // Uses the latest context, but the immediate flag of the Open call that started this
            // load.
            if (m_opened) OpenAfterRefresh(openImmediate);
            else if (NeedsToBeClosed) Close(immediate: true);
            yield return null;
            Scenes.Unload(m_sceneName);
        }
        finally
        {
            m_loadRequested = Loading = false;
            LoadingCount--;
        }
        // Closed while it was loading, unloaded for that, and opened again before the end.
        if (m_opened && !Loaded) StartCoroutineInRoutineRunner(Load(openImmediate));
    }

    /// <summary>Returns the player to the city or the map, where the next click tries again.</summary>
    static void GiveUp()
    {
        UiView.DialogManager?.CloseAll(immediate: true);
        UiView.OverlayStack?.PopAll();
        UiView.MessageBox?.ShowInfo("base.errors.error", "base.errors.general_message");
    }

    /// <summary>Moves the children of the loaded scene's canvas below this object, and deactivates the rest.</summary>
    bool TakeDialog()
    {
        if (FindCanvas() is not { } canvas) return false;
        var content = canvas.Transform;
        // Stops at the first child that has an animator. This must happen before the children are
        // moved out of the canvas.
        for (int i = 0; i < content.ChildCount && m_openCloseAnimator.OrNone() == null; i++)
            m_openCloseAnimator = content.Child(i).Get<UiOpenCloseAnimator>();
        if (m_openCloseAnimator.OrNone() is { } animator) animator.DisableScenode = m_disableAfterClose;
        while (content.ChildCount > 0) content.Child(0).SetParent(Transform, keepWorld: false);
        canvas.SetActive(false);
        return true;
    }

    SceneObject? FindCanvas()
    {
        // Takes the first root with a canvas in it, even an inactive one, and skips roots without
        // any. The result is null if the scene is not found.
        List<SceneObject> roots = [];
        Scenes.Find(m_sceneName)?.Roots(roots);
        foreach (var root in roots)
            if (root.GetInChildren<Canvas>(inactive: true) is { } canvas) return canvas.SceneObject;
        return null;
    }

    /// <summary>Scenes are loaded after the frame's refresh of the views. Without another one, the window would first be drawn as it was built.</summary>
    void OpenAfterRefresh(bool immediate)
    {
        OpenScene(immediate);
        if (UiManager.InstanceExists) UiManager.ServerDrivenViewManager?.Process();
    }

    void OpenScene(bool immediate)
    {
        if (m_openCloseAnimator.OrNone() is { } animator) animator.Open(m_context, immediate: immediate);
        else for (int i = 0; i < Transform.ChildCount; i++) Transform.Child(i).SceneObject.SetActive(true);
        SetCanvasEnabled(true);
    }

    void DisableScreenCanvasAfterClose(UiOpenCloseAnimator animator)
    {
        animator.FadeOutFinishedListeners -= DisableScreenCanvasAfterClose;
        // The dialog may have been opened again during the fade-out, and then its canvas must stay
        // on.
        if (!m_opened) DisableScreenCanvas();
    }

    void DisableScreenCanvas()
    {
        SetCanvasEnabled(false);
        if (!m_unloadOnDisable) return;
        // Covers children without an animator as well, which Unload alone would leave behind.
        for (int i = Transform.ChildCount - 1; i >= 0; i--) Life.Destroy(Transform.Child(i).SceneObject);
        Unload();
    }

    void HandleLowMemoryWarning()
    {
        if (!m_opened) Unload();
    }

    void Unload()
    {
        Loaded = false;
        if (m_openCloseAnimator.OrNone() is { } animator) Life.Destroy(animator.SceneObject);
        m_openCloseAnimator = null;
        // Load subscribes again after each successful load, so the handler must be removed here to
        // stay registered only once.
        LowMemoryManager.OnLowMemory -= HandleLowMemoryWarning;
    }

    void SetCanvasEnabled(bool enable)
    {
        if (m_screenCanvas.Exists()) m_screenCanvas!.Enabled = enable;
        if (m_raycaster.Exists()) m_raycaster!.Enabled = enable;
    }
}
