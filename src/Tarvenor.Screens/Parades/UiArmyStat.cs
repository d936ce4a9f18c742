using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Ui.Screens.Parades.ParadeGroundPopupContext;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>One number of the army's statistics. It is a button that opens the number's explanation.</summary>
public sealed class UiArmyStat : Component
{
    [Authored] public PopupType m_popupType;
    /// <summary>`Invalid` in the total of elemental damage, whose target depends on the city's guardian.</summary>
    [Authored] public UiModifierTarget m_target;
    [Authored] public UiButton m_button;
    [Authored] public Image m_picture;
    [Authored] public Text m_value;
    [Authored] public UiBoostStyleBehaviour m_boostStyle;
}
