using System.Collections;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Supports;
using Tarvenor.Ui.Ingame;
using Tarvenor.Ui.Widgets.Flights;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Base class for injected interface components. Its static members give access to the data providers and the in-game screen.</summary>
public abstract class UiView : View, IPostConstruct
{
    static UiView() => Statics.OnReset(() => (Data, SelectionModel) = (null!, null!));

    /// <summary>The data providers. Available once the UI manager has been constructed.</summary>
    public static IUiLogicData Data { get; set; } = null!;
    public static IUiSelectionModel SelectionModel { get; set; } = null!;

    public static IUiScreenManager? ScreenManager => UiScreenManager.Instance;
    public static IUiIngame? Ingame => ScreenManager?.Ingame;
    public static IUiDialogManager? DialogManager => Ingame?.DialogManager;
    public static IUiOverlayStack? OverlayStack => Ingame?.OverlayStack;
    public static UiMessageBoxManager? MessageBox => Ingame?.MessageBoxManager;
    public static UiToolTip? ToolTip => Ingame?.ToolTip;
    public static UiSupportToolManager? SupportToolManager => Ingame?.SupportToolManager;
    public static UiTopBar? TopBar => Ingame?.TopBar;
    /// <summary>Animates gained items and resources flying to the bars.</summary>
    public static UiItemAnimationController? ItemAnimator => Ingame?.GetItemAnimator;
    public static UiActionBar? ActionBar => Ingame?.BottomBar?.ActionBar;
    public static UiManager UiManager => UiManager.Instance!;
    public static bool UiManagerExists => UiManager.InstanceExists;

    int m_timesEnabled;

    /// <summary>The context that the enclosing dialog or overlay was opened with.</summary>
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

    /// <summary>True once all injected members are set.</summary>
    public bool PostConstructCompleted { get; set; }

    /// <summary>Overrides must call the base.</summary>
    public virtual void PostConstruct() => PostConstructCompleted = true;

    /// <summary>Called before the view leaves the context, and only if `PostConstruct` has run.</summary>
    protected virtual void PreDestruct() { }

    protected virtual void OnContextChanged() { }

    /// <summary>Calls back once after the given seconds of game time, unless the view is deactivated first.</summary>
    public Routine DelayedCall(float seconds, Action onComplete) => StartCoroutine(CallAfter(seconds, onComplete));

    /// <summary>Returns a call that does nothing once the view has been closed, even if it is open again. For answers that open or close screens.</summary>
    protected Action WhileOpen(Action call)
    {
        int opening = m_timesEnabled;
        return () =>
        {
            if (this.Exists() && IsActiveAndEnabled && opening == m_timesEnabled) call();
        };
    }

    /// <summary>As above. The sound, which tells of the order's success, is played in any case.</summary>
    protected Action WhileOpen(GameSound sound, Action call)
    {
        var whileOpen = WhileOpen(call);
        return () =>
        {
            GameSounds.Play(sound);
            whileOpen();
        };
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_timesEnabled++;
    }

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
