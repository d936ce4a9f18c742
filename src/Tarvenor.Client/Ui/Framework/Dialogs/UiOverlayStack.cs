using Tarvenor.Services.Logging;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The open overlays, the newest in front. A click catcher directly below it blocks outside clicks and flashes its buttons.</summary>
public sealed class UiOverlayStack : UiView, IUiOverlayStack
{
    /// <summary>They show what has happened, so they stay when the dialog below them closes.</summary>
    static readonly OverlayType[] s_news = [OverlayType.Unboxing, OverlayType.PalaceUpgrade, OverlayType.CrmInterstitial];

    readonly List<Entry> m_overlayStack = [];
    readonly HashSet<Animator> m_flashAnimatorsWhenTabbed = [];
    /// <summary>The loaders, each in its own container beside the catcher. An overlay without a scene has no entry.</summary>
    [Authored] public Dictionary<OverlayType, UiSceneLoader> m_overlays = [];
    [Authored] public ClickCatcher m_clickCatcher;

    /// <param name="Dialog">The dialog with which it closes.</param>
    readonly record struct Entry(UiSceneLoader SceneLoader, OverlayType Type, IUiSceneLoader? Dialog);

    [Inject] public UiOverlayOpenedSignal OverlayOpenedSignal { get; set; }
    [Inject] public UiOverlayClosedSignal OverlayClosedSignal { get; set; }

    public bool IsEmpty => m_overlayStack.Count == 0;
    public bool IsOpen(OverlayType type) => m_overlayStack.Exists(e => e.Type == type);

    public void Push(OverlayType overlayType, IDialogContext? context)
    {
        if (IsOpen(overlayType)) return;
        if (!m_overlays.TryGetValue(overlayType, out var loader))
        {
            Logger.Warning(this, $"There is no overlay {overlayType}");
            return;
        }
        m_overlayStack.Add(new(loader, overlayType, s_news.Contains(overlayType) ? null : DialogManager?.GetCurrentDialog()));
        Catch(true);
        MoveToFront(m_clickCatcher.Transform);
        MoveToFront(loader.Transform.Parent!);
        loader.Open(context, immediate: false);
        OverlayOpenedSignal.Dispatch(overlayType, context);
        ErrorTracking.Log($"Opened overlay: {loader.SceneName}");
    }

    public void Pop()
    {
        if (!IsEmpty) Remove(m_overlayStack.Count - 1, immediate: false);
    }

    public void PopAll()
    {
        while (!IsEmpty) Pop();
    }

    public void Close(OverlayType overlayType, bool immediate)
    {
        int at = m_overlayStack.FindLastIndex(e => e.Type == overlayType);
        if (at >= 0) Remove(at, immediate);
    }

    public void CloseAbove(IUiSceneLoader dialog, bool immediate)
    {
        while (m_overlayStack.FindLastIndex(e => e.Dialog == dialog) is >= 0 and var at) Remove(at, immediate);
    }

    public void AddFlashAnimator(Animator animator) => m_flashAnimatorsWhenTabbed.Add(animator);
    public void RemoveFlashAnimator(Animator animator) => m_flashAnimatorsWhenTabbed.Remove(animator);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_clickCatcher.OnClick += _ =>
        {
            foreach (var animator in m_flashAnimatorsWhenTabbed) animator.Flash();
        };
    }

    void Remove(int at, bool immediate)
    {
        var (loader, type, _) = m_overlayStack[at];
        m_overlayStack.RemoveAt(at);
        if (loader.Exists()) loader.Close(immediate);
        PlaceCatcher();
        OverlayClosedSignal.Dispatch(type);
    }

    /// <summary>Moves the catcher below the front overlay. An overlay that is still fading out stays above both.</summary>
    void PlaceCatcher()
    {
        if (!m_clickCatcher.Exists()) return;           // at the end of the game, the map closes its dialogs after the interface is gone
        Catch(!IsEmpty);
        if (IsEmpty) return;
        var front = m_overlayStack[^1].SceneLoader.Transform.Parent!;
        m_clickCatcher.Transform.SiblingIndex = 0;
        m_clickCatcher.Transform.SiblingIndex = front.SiblingIndex - 1;
    }

    /// <summary>The top bar lies above the catcher, so that rewards can be seen flying to it. Its buttons would open dialogs behind the overlay.</summary>
    void Catch(bool clicks)
    {
        m_clickCatcher.SceneObject.SetActive(clicks);
        TopBar?.m_group.BlocksPointer = !clicks;
    }

    static void MoveToFront(Transform t) => t.SiblingIndex = t.Parent!.ChildCount - 1;
}
