using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Sliders;

/// <summary>A slider together with the buttons beside it.</summary>
public class UiSlider : UiView
{
    [Authored] public Slider m_slider;
    [Authored] public UiButton?[] m_buttons = [];

    /// <summary>The slider dims itself.</summary>
    public void SetInteractable(bool enabled)
    {
        m_slider.Interactable = enabled;
        foreach (var button in m_buttons) button.OrNone()?.SetInteractable(enabled);
    }
}
