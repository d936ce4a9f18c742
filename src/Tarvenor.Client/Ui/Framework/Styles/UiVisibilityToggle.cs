using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Shows and hides a section when its button is clicked.</summary>
public class UiVisibilityToggle : UiBehaviour
{
    [Authored] public UiButton m_button;
    [Authored] public SceneObject m_target;
    [Authored] public Image? m_targetImage;
    [Authored] public Sprite? m_imageVisible, m_imageInvisible;
    [Authored] public bool m_isExtended = true;

    /// <summary>The argument is true if the section is now open.</summary>
    public event Action<bool>? OnToggleStateChanged;

    public bool IsVisible
    {
        get => m_isExtended;
        set
        {
            if (value == m_isExtended) return;
            m_isExtended = value;
            UpdateState();
        }
    }

    public void UpdateState()
    {
        m_target.SetActive(m_isExtended);
        if (m_targetImage.Exists()) m_targetImage!.Sprite = m_isExtended ? m_imageVisible : m_imageInvisible;
    }

    protected override void OnFirstFrame()
    {
        m_button.SetClickCallback(OnClick);
        UpdateState();
    }

    /// <summary>If other code has changed the section meanwhile, the click only notifies the listeners.</summary>
    bool OnClick(UiButton button)
    {
        if (m_target.ActiveSelf == m_isExtended) IsVisible = !m_isExtended;
        OnToggleStateChanged?.Invoke(m_isExtended);
        return true;
    }
}
