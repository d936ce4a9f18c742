using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Sliders;

/// A slider together with the buttons beside it.
public class UiSlider : UiView
{
    [Authored] public Slider m_slider;
    [Authored] public UiButton?[] m_buttons = [];

    /// The slider dims itself.
    public void SetInteractable(bool enabled)
    {
        m_slider.Interactable = enabled;
        foreach (var button in m_buttons) button.OrNone()?.SetInteractable(enabled);
    }
}
