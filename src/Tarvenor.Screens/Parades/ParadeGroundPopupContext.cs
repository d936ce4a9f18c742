/*
 * Carries the kind of number and the modifier it concerns to the popup; Setup sets both together,
 * so neither is left over from an earlier use.
 */
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>Selects which number of the army's statistics the popup explains.</summary>
public sealed class ParadeGroundPopupContext : IDialogContext
{
    public enum PopupType
    {
        RelativeModifier = 0,
        ElementalProtection = 1,
        MaxFortifications = 2,
        TotalStats = 3,
    }

    public PopupType m_popupType;
    public UiModifierTarget m_modifierTarget;

    public void Setup(PopupType type, UiModifierTarget target)
    {
        m_popupType = type;
        m_modifierTarget = target;
    }

    /// <summary>
    /// RelativeModifier is a real choice too, so the type alone does not show that the context was
    /// reset.
    /// </summary>
    public void Reset() => Setup(PopupType.RelativeModifier, UiModifierTarget.Invalid);
}
