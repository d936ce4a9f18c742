using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Selection;

namespace Tarvenor.Ui.Ingame;

/// <summary>Makes the Escape key leave the window in front, one with each press. Without a window it ends the placing of a building, or deselects.
/// A tooltip that the player has asked for goes first.</summary>
public sealed class UiEscapeKey : UiView
{
    [Inject] public ApplicationModel Application { get; set; }
    [Inject] public WmUnselectSelectedEntityAndCloseAllDialogsSignal UnselectedEntitySignal { get; set; }
    [Inject] public WmInteractionModeChange InteractionModeChange { get; set; }

    protected override void OnFrame()
    {
        if (!Input.KeyDown(Key.Escape) || Ingame is { TutorialStepActive: true } || !Application.IsFullConnectivity || TopBar is { IsSlidingOut: true }) return;
        if (ToolTip is not { IsAskedFor: true }) LeaveFrontWindow();
        ToolTip?.Close();
    }

    /// <summary>Message boxes lie above overlays, and overlays above dialogs. While an animation hides the top bar, nobody can leave the dialog.</summary>
    void LeaveFrontWindow()
    {
        if (MessageBox?.CloseFirstMessageBox() == true) return;
        var dialog = DialogManager?.GetCurrentDialog()?.Dialog;
        if (OverlayStack is { IsEmpty: false } overlays) overlays.Pop();
        else if (dialog?.InnerWindow is { } inner) inner.Close();
        else if (dialog is { m_hideTopBar: true }) dialog.OnBtBack(TopBar!.m_button);
        else if (TopBar is { IsActiveAndEnabled: true } bar && !bar.ClickButton()) Deselect();
    }

    void Deselect()
    {
        if (Application.InsideCity) SelectionModel.Deselect();
        else
        {
            InteractionModeChange.Dispatch(WmInteractionMode.Default);
            UnselectedEntitySignal.Dispatch();
        }
    }
}
