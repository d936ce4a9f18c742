namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>A button that shows an overlay, and its caption in another colour, while it is pressed.</summary>
public sealed class UiButtonWithPressedOverlay : Button
{
    [Authored] public SceneObject m_pressedOverlay;
    [Authored] public Color m_textColor;
    Text? m_text;
    Color m_defaultTextColor;

    protected override void OnFirstFrame()
    {
        m_text = GetInChildren<Text>(inactive: true);
        if (m_text != null) m_defaultTextColor = m_text.Color;
    }

    protected override void OnState(ControlState state, bool instant)
    {
        bool pressed = state == ControlState.Pressed;
        m_pressedOverlay.SetActive(pressed);
        if (m_text != null) m_text.Color = pressed ? m_textColor : m_defaultTextColor;
    }
}
