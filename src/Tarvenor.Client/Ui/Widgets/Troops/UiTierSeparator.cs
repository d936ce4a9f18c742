using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Troops;

/// <summary>The headline above the troops of one tier. A click on it hides or shows them.</summary>
public sealed class UiTierSeparator : Component
{
    [Authored] public UiTierLevelFrame m_tierLevelFrame;
    [Authored] public UiVisibilityToggle m_visibilityToggle;

    public int Tier { get => m_tierLevelFrame.Tier; set => m_tierLevelFrame.Tier = value; }
    public bool IsToggleContentVisible { get => m_visibilityToggle.IsVisible; set => m_visibilityToggle.IsVisible = value; }
}
