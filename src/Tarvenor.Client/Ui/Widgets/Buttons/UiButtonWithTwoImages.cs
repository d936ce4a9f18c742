/*
 * Shows one of two stacked looks by fading `m_image` and `m_imagePressed` in opposite directions.
 * Two inputs decide which: the lasting `m_buttonState`, set by `SetButtonState` or a click, and
 * the passing press that `m_button` reports. Both end in `Fade`, which works out the target afresh
 * each time.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Cross-fades between a normal image and one for the pressed or selected state.</summary>
public sealed class UiButtonWithTwoImages : UiView
{
    public enum ButtonState
    {
        BUTTON_SELECTED = 0,
        BUTTON_DESELECTED = 1,
    }

    public delegate void CbButtonClicked();

    const float FADE_TIME = 0.2f, SHORTEST_FADE_TIME = 0.001f;

    [Authored] public Image m_image, m_imagePressed;
    [Authored] public UiButtonWithStateTransition m_button;
    ButtonState m_buttonState = ButtonState.BUTTON_DESELECTED;
    CbButtonClicked? OnButtonClickedCb;

    public void SetClickCallback(CbButtonClicked? callback) => OnButtonClickedCb = callback;

    public void SetButtonState(ButtonState state, float fadeTime)
    {
        m_buttonState = state;
        Fade(fadeTime);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_imagePressed.Renderer.Alpha = m_buttonState == ButtonState.BUTTON_DESELECTED ? 0 : 1;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // A click callback that someone else has already set on the `UiButton` is kept; then only
        // `SetButtonState` can select.
        if (Get<UiButton>() is { HasClickCallback: false } button) button.SetClickCallback(OnClicked);
        m_button.SetCallback((_, _) => Fade(FADE_TIME));
    }

    bool OnClicked(UiButton button)
    {
        // Without a callback a click selects nothing.
        if (OnButtonClickedCb == null) return true;
        SetButtonState(ButtonState.BUTTON_SELECTED, FADE_TIME);
        OnButtonClickedCb();
        return true;
    }

    void Fade(float seconds)
    {
        // `&&` binds tighter than `||`: a selected button shows the pressed image in any case, a
        // merely pressed one only if that image has a sprite.
        bool pressed = m_buttonState == ButtonState.BUTTON_SELECTED || m_button.CurrentState == UiSelectionState.Pressed && m_imagePressed.Sprite.Exists();
        seconds = MathF.Max(seconds, SHORTEST_FADE_TIME);
        m_imagePressed.CrossFadeAlpha(pressed ? 1 : 0, seconds, unscaled: false);
        m_image.CrossFadeAlpha(pressed ? 0 : 1, seconds, unscaled: false);
    }
}
