using System.Collections;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Ingame;
using Tarvenor.Ui.Widgets.Flights;

namespace Tarvenor.Ui.Framework.Views;

/// The base of everything on the screen that gets its members from the context. From here each view reaches the data and the in-game screen.
public abstract class UiView : View, IPostConstruct
{
    static UiView() => Statics.OnReset(() => (Data, SelectionModel) = (null!, null!));

    /// Everything a view may ask. There from the moment on that the UI manager is enabled.
    public static IUiLogicData Data { get; set; } = null!;
    public static IUiSelectionModel SelectionModel { get; set; } = null!;

    public static IUiScreenManager? ScreenManager => UiScreenManager.Instance;
    public static IUiIngame? Ingame => ScreenManager?.Ingame;
    public static IUiDialogManager? DialogManager => Ingame?.DialogManager;
    public static IUiOverlayStack? OverlayStack => Ingame?.OverlayStack;
    public static UiMessageBoxManager? MessageBox => Ingame?.MessageBoxManager;
    public static UiToolTip? ToolTip => Ingame?.ToolTip;
    public static UiTopBar? TopBar => Ingame?.TopBar;
    /// Lets gained things fly to where they are kept.
    public static UiItemAnimationController? ItemAnimator => Ingame?.GetItemAnimator;
    public static UiActionBar? ActionBar => Ingame?.BottomBar?.ActionBar;
    public static UiManager UiManager => UiManager.Instance!;
    public static bool UiManagerExists => UiManager.InstanceExists;

    /// What the dialog or overlay around this view was opened with.
    public IDialogContext? LocalContext
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            OnContextChanged();
        }
    }

    /// All members are there.
    public bool PostConstructCompleted { get; set; }

    /// Heirs call the base.
    public virtual void PostConstruct() => PostConstructCompleted = true;

    /// Before the view leaves the context; only after PostConstruct.
    protected virtual void PreDestruct() { }

    protected virtual void OnContextChanged() { }

    /// Calls once after some seconds of game time, unless the view goes off before.
    public Routine DelayedCall(float seconds, Action onComplete) => StartCoroutine(CallAfter(seconds, onComplete));

    protected override void OnDestroyed()
    {
        if (PostConstructCompleted) PreDestruct();
        base.OnDestroyed();
    }

    static IEnumerator CallAfter(float seconds, Action onComplete)
    {
        yield return new WaitSeconds(seconds);
        onComplete();
    }
}
