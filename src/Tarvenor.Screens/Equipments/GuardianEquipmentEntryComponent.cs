/*
 * Draws one half of a list row and reports its click. The row hands over the data and the click
 * callback on every update, and both are stored, so the button's own callback is set once and
 * still acts on the latest cell. What is shown is derived afresh each time from the entry type,
 * the definition of the piece and the state of its flight.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>One piece in the equipment list.</summary>
public sealed class GuardianEquipmentEntryComponent : UiView
{
    Func<GuardianEquipmentEntryData, bool>? m_clicked;
    GuardianEquipmentEntryData m_data;

    [Authored] public GearHeaderComponent m_header;
    [Authored] public DisabledGearHeaderComponent m_disabledHeader;
    [Authored] public UiButton m_button;
    [Authored] public RowPart m_row;
    [Authored] public CanvasGroup m_visibility;
    [Authored] public GearFlights m_flights;

    /// <summary>Null for an empty cell.</summary>
    public GuardianGear? Gear => m_data.GuardianGear;

    /// <summary>While its piece flies to a slot, the cell only looks disabled.</summary>
    public void UpdateContent(GuardianEquipmentEntryData data, Func<GuardianEquipmentEntryData, bool> clicked)
    {
        (m_data, m_clicked) = (data, clicked);
        var piece = data.GuardianGear;
        var plan = piece == null ? null : Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId);
        // This stays true after the landing while the order is pending, so the cell remains closed
        // until then.
        bool isFlying = piece != null && m_flights.IsBusy(piece);
        bool isNormal = data.EntryType == UiGearEquipmentEntryType.Normal && plan != null;
        bool isDisabled = data.EntryType == UiGearEquipmentEntryType.FilteredOut && plan != null;
        // A cell with nothing to show, such as the right half of a row with one piece, turns
        // transparent but its object stays active.
        m_visibility.Alpha = isNormal || isDisabled ? 1 : 0;
        m_button.SetInteractable(isNormal && !isFlying);
        m_row.Closed = data.IsLocked || isFlying;
        m_row.Chosen = data.IsSelected;
        m_header.SceneObject.SetActive(isNormal);
        m_disabledHeader.SceneObject.SetActive(isDisabled);
        // A non-null plan implies a non-null piece, which is why both can be used here unchecked.
        if (isNormal) m_header.UpdateContent(piece!.GuardianId, plan!, data.IsLocked, showBoundState: true);
        if (isDisabled) m_disabledHeader.UpdateContent(piece!.GuardianId, plan!);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(_ => m_clicked?.Invoke(m_data) ?? false);
    }
}
