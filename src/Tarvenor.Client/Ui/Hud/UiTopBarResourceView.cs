using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Hud;

/// One stock in the top bar.
public sealed class UiTopBarResourceView : UiBehaviour
{
    [Authored] public UiValue m_value;
    /// What is seen of it.
    [Authored] public SceneObject m_container;
    /// There falls what is spent.
    [Authored] public RectTransform? m_fallOutTargetPosition;
    [Authored] public SceneObject? m_separator;
    [Authored] public UiButton m_button;

    public bool Visible { get; private set; } = true;
    public UiResourceType ResourceType => m_value.OptionalResourceType;

    public void Show(bool visible)
    {
        if (visible == Visible) return;
        Visible = visible;
        m_container.SetActive(visible);
        m_button.Enabled = visible;
    }
}
