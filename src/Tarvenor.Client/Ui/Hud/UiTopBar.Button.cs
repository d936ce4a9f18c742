/*
 * Runs the bar's single leave button and the steps of the Escape key. A non-null
 * m_userClickCallback means that a screen owns the button; EnableButton sets it and slides the
 * button in, and clearing it slides the button out. Escape handles one layer per press and, in
 * LeaveScreen, clicks the same button if it is there.
 */
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Tweens;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Hud;

/// The close or back button, and the Escape key.
public sealed partial class UiTopBar
{
    public enum ButtonMode
    {
        Close = 0,
        Back = 1,
    }

    readonly UiTweenRunner m_buttonTweenRunner = new();
    UiButton.CbClick? m_userClickCallback;

    [Inject] public WmUnselectSelectedEntityAndCloseAllDialogsSignal UnselectedEntitySignal { get; set; }

    [Authored] public UiButton m_button;
    [Authored] public Image m_buttonImage;
    /// Moved by its pivot.
    [Authored] public RectTransform m_buttonTransform;
    [Authored] public Sprite? m_closeImage, m_backImage;
    [Authored] public UiFloatTween m_buttonTween;

    public bool IsBackButton => m_buttonImage.Sprite == m_backImage;

    /// <summary>
    /// While sliding out, the button is still active but has no callback, so it counts as gone.
    /// While sliding in, it has one and counts as there.
    /// </summary>
    bool ButtonIsThere => m_button.SceneObject.ActiveInHierarchy && !(m_buttonTweenRunner.Running && m_userClickCallback == null);

    /// Shows a back button if there is dialog history, else a close button.
    public void EnableButton(UiButton.CbClick? clickCallback) =>
        EnableButton(DialogManager?.CanGoBack == true ? ButtonMode.Back : ButtonMode.Close, clickCallback);

    /// Without a callback, the button slides out.
    public void EnableButton(ButtonMode mode, UiButton.CbClick? clickCallback)
    {
        m_userClickCallback = clickCallback;
        if (clickCallback == null)
        {
            if (!m_button.SceneObject.ActiveSelf) return;
            // Deactivated only at the end, so that the slide stays visible.
            m_buttonTweenRunner.CompletionCallback = _ => m_button.SceneObject.SetActive(false);
            m_buttonTweenRunner.StartTween(m_buttonTween, reversed: true, reset: false);
            return;
        }
        m_buttonImage.Sprite = mode == ButtonMode.Back ? m_backImage : m_closeImage;
        // A button at rest only needs its new image and callback. One in motion may be on its way
        // out and must be turned round.
        if (m_button.SceneObject.ActiveSelf && !m_buttonTweenRunner.Running) return;
        m_button.SceneObject.SetActive(true);
        // Otherwise the callback of an interrupted slide-out would hide the button once it has
        // slid in.
        m_buttonTweenRunner.CompletionCallback = null;
        m_buttonTweenRunner.StartTween(m_buttonTween, reversed: false, reset: false);
    }

    /// Slides the button out if this is its callback, or for null in any case.
    public void DisableButton(UiButton.CbClick? clickCallback)
    {
        // A screen that closes late passes its own callback, which no longer matches if another
        // screen has taken the button over, so the newer owner keeps it.
        if (m_userClickCallback != null && (clickCallback == null || clickCallback == m_userClickCallback)) EnableButton(null);
    }

    void PlaceButton(float pivot) => m_buttonTransform.Pivot = m_buttonTransform.Pivot with { Y = pivot };

    bool OnButtonClicked(UiButton button)
    {
        if (m_disabledByGame) return true;
        // The dialog manager goes back only if there is no callback; a callback that returns false
        // ends the chain too.
        return m_userClickCallback?.Invoke(button) ?? DialogManager?.GoBack() ?? false;
    }

    /// Handles the Escape key: closes the topmost overlay, message box or dialog, else deselects.
    void GoBack()
    {
        if (Ingame?.TutorialStepActive == true || !Application.IsFullConnectivity || IsSlidingOut) return;
        if (OverlayStack is { IsEmpty: false } overlays) overlays.Pop();
        else if (MessageBox?.CloseFirstMessageBox() != true) LeaveScreen();
        ToolTip?.Close();
    }

    void LeaveScreen()
    {
        // A real click, so Escape takes the same path as the mouse. The later cases apply only
        // when no screen shows the button.
        if (ButtonIsThere) m_button.PerformClick();
        else if (SelectionModel.IsInMoveMode) SelectionModel.SetSelectionMode(UiSelectionMode.Default);
        else if (Application.InsideCity) SelectionModel.NotifyScenodePicked(null, BuildingPickMode.OpenDefaultDialog);
        else UnselectedEntitySignal.Dispatch();
    }
}
