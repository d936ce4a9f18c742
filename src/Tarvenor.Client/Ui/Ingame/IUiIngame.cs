/*
 * Gives other code the managers and bars of the game screen without tying it to UiIngame, which
 * implements this interface. The parts may be null, so callers check before use;
 * TutorialStepActive is the one member that they can also set.
 */
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Supports;
using Tarvenor.Ui.Widgets.Flights;

namespace Tarvenor.Ui.Ingame;

/// <summary>The screen of the running game, and what its parts share.</summary>
public interface IUiIngame
{
    IUiDialogManager? DialogManager { get; }
    IUiOverlayStack? OverlayStack { get; }
    UiMessageBoxManager? MessageBoxManager { get; }
    UiToolTip? ToolTip { get; }
    UiTopBar? TopBar { get; }
    UiBottomBar? BottomBar { get; }
    UiItemAnimationController? GetItemAnimator { get; }
    IUiSceneLoader? StrategicMap { get; }
    IUiSceneLoader? Locator { get; }
    UiSupportToolManager? SupportToolManager { get; }
    CanvasScaler? CanvasScaler { get; }
    /// <summary>Keeps the way back shut.</summary>
    bool TutorialStepActive { get; set; }
}
