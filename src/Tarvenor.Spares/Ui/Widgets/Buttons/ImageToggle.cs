/*
 * Clicks, Toggle and the property all go through SetToggleStatus, which stores the state, switches
 * the images and then raises the event, so listeners already see the new state.
 */
namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>A toggle that shows one image while it is on and another one while it is off.</summary>
public sealed class ImageToggle : Component, IPointerClick
{
    public delegate void ImageToggleEvent(bool toggled);

    [Authored] public Image? m_selectedImage, m_deselectedImage;
    [Authored] public bool m_isToggled;

    public event ImageToggleEvent? m_onImageToggled;

    public bool IsToggled { get => m_isToggled; set => SetToggleStatus(value); }

    public void Toggle() => SetToggleStatus(!m_isToggled);
    public void OnPointerClick(PointerEvent e) => Toggle();

    public void SetToggleStatus(bool toggled)
    {
        // Setting the current state again raises no event.
        if (toggled == m_isToggled) return;
        m_isToggled = toggled;
        ShowImages();
        m_onImageToggled?.Invoke(toggled);
    }

    /// <summary>
    /// Shows the authored state without raising the event.
    /// </summary>
    protected override void OnFirstFrame() => ShowImages();

    void ShowImages()
    {
        m_selectedImage?.SceneObject.SetActive(m_isToggled);
        m_deselectedImage?.SceneObject.SetActive(!m_isToggled);
    }
}
