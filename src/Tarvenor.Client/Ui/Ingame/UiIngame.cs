/*
 * Holds the parts of the game screen and hands them out through IUiIngame. The parts are authored
 * fields that may be unset, so its own methods skip a missing one. UiIngameMediator drives it: it
 * calls OpenShop when the products have come and connects OpenSetupArmyDialog directly to a
 * signal. From PostConstruct to PreDestruct the screen also listens for the closing of all
 * dialogs, to bring back the bottom bar.
 */
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Supports;
using Tarvenor.Ui.Widgets.Flights;

namespace Tarvenor.Ui.Ingame;

/// <summary>The screen of the running game.</summary>
public sealed class UiIngame : UiView, IUiIngame
{
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }

    [Authored] public UiMessageBoxManager? m_messageBoxManager;
    [Authored] public UiDialogManager? m_dialogManager;
    [Authored] public UiOverlayStack? m_overlayStack;
    [Authored] public UiToolTip? m_toolTip;
    [Authored] public UiTopBar? m_topBar;
    [Authored] public UiBottomBar? m_bottomBar;
    [Authored] public UiItemAnimationController? m_itemAnimator;
    [Authored] public UiSupportToolManager? m_supportToolManager;
    [Authored] public UiSceneLoader? m_strategicMap, m_locator;

    /// <summary>
    /// Implemented explicitly, so these are reached only through the interface; a caller that holds
    /// a UiIngame, as the mediator does, has to cast it first.
    /// </summary>
    IUiDialogManager? IUiIngame.DialogManager => m_dialogManager;
    IUiOverlayStack? IUiIngame.OverlayStack => m_overlayStack;
    UiToolTip? IUiIngame.ToolTip => m_toolTip;
    UiMessageBoxManager? IUiIngame.MessageBoxManager => m_messageBoxManager;
    UiTopBar? IUiIngame.TopBar => m_topBar;
    UiBottomBar? IUiIngame.BottomBar => m_bottomBar;
    UiItemAnimationController? IUiIngame.GetItemAnimator => m_itemAnimator;
    IUiSceneLoader? IUiIngame.StrategicMap => m_strategicMap;
    IUiSceneLoader? IUiIngame.Locator => m_locator;
    UiSupportToolManager? IUiIngame.SupportToolManager => m_supportToolManager;
    /// <summary>
    /// Looked up among the parents at each read instead of being kept in a field.
    /// </summary>
    CanvasScaler? IUiIngame.CanvasScaler => GetInParents<CanvasScaler>();
    /// <summary>
    /// Written by the mediator on the tutorial signal and read by UiEscapeKey, which ignores the
    /// key while this is true.
    /// </summary>
    public bool TutorialStepActive { get; set; }

    public void OpenShop() => m_dialogManager?.OpenByType(DialogType.Payment, closeOthers: true, overrideAddToHistory: false);
    public void OpenSetupArmyDialog() => m_dialogManager?.OpenByType(DialogType.MarchSetup, closeOthers: true, overrideAddToHistory: false);

    public override void PostConstruct()
    {
        base.PostConstruct();
        // Needs the matching removal in PreDestruct, or the signal would go on calling a destroyed
        // screen.
        AllDialogsClosedSignal.AddListener(ShowBottomBar);
    }

    protected override void PreDestruct() => AllDialogsClosedSignal.RemoveListener(ShowBottomBar);

    /// <summary>A dialog may have hidden it.</summary>
    void ShowBottomBar() => m_bottomBar?.SetActive(true);
}
