using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Hud;

/// <summary>A resource cell of the top bar.</summary>
public sealed class UiTopBarResourceView : UiBehaviour
{
    [Authored] public UiValue m_value;
    /// <summary>The object that is shown or hidden.</summary>
    [Authored] public SceneObject m_container;
    /// <summary>The point where the flight of a spent amount ends.</summary>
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
