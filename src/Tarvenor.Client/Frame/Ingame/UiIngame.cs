/*
 * Hands its authored message box manager and bars to callers through `IUiIngame`. These members
 * are implemented explicitly, so code that holds a `UiIngame` must cast it to the interface, as
 * `UiIngameMediator` does.
 */
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;

namespace Tarvenor.Frame.Ingame;

/// The screen of the running game.
public sealed class UiIngame : UiView, IUiIngame
{
    [Authored] public UiMessageBoxManager? m_messageBoxManager;
    [Authored] public UiTopBar? m_topBar;
    [Authored] public UiBottomBar? m_bottomBar;

    IUiDialogManager? IUiIngame.DialogManager => null;
    IUiOverlayStack? IUiIngame.OverlayStack => null;
    UiMessageBoxManager? IUiIngame.MessageBoxManager => m_messageBoxManager;
    UiTopBar? IUiIngame.TopBar => m_topBar;
    UiBottomBar? IUiIngame.BottomBar => m_bottomBar;
    public bool TutorialStepActive { get; set; }
}
