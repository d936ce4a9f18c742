/*
 * Shows one piece in a card without any action but closing it; the animator holds whether the card
 * is open.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Shows a piece of gear that the player can only look at, such as one in a report.</summary>
public sealed class UiGuardianGearOverlay : UiView
{
    [Authored] public UiOpenCloseAnimator m_openCloseAnimation;
    [Authored] public UiButton m_closeButton;
    [Authored] public GearInfoComponent m_gearInfo;

    public void Show(GuardianGear piece)
    {
        // An unknown definition leaves the card as it was, closed or with its previous piece.
        if (Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId) is not { } plan) return;
        m_openCloseAnimation.Open();
        // Uses the guardian recorded in the piece, not the selected one.
        m_gearInfo.UpdateContent(piece.Modifiers, piece.GuardianId, plan, showBoundState: false);
    }

    public bool ClosePopup()
    {
        // False means that there was nothing to close.
        if (!m_openCloseAnimation.Exists() || !m_openCloseAnimation.IsOpen) return false;
        m_openCloseAnimation.Close();
        return true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeButton.SetClickCallback(_ => ClosePopup());
    }
}
