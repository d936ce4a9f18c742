using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>A row of the equipment list. A click on a piece opens the inspector, beside the piece that the guardian wears in that slot.</summary>
public sealed class GuardianEquipmentEntry : UiPooledListEntry<GuardianEquipmentDoubleEntryData>
{
    [Inject] public GuardianGearInspectSignal InspectSignal { get; set; }
    [Inject] public GuardianGearCompareSignal CompareSignal { get; set; }
    [Inject] public GuardianGearBreakAnimationsSignal BreakAnimationsSignal { get; set; }
    [Inject] public GuardianGearSlotHideDecorationsSignal HideDecorationsSignal { get; set; }

    [Authored] public GuardianEquipmentEntryComponent m_left, m_right;

    /// <summary>Returns the icon of the piece, or null if it is not in this row.</summary>
    public Transform? FindIcon(GuardianGear piece) =>
        piece.HasSameUniqueId(m_left.Gear) ? m_left.m_header.m_icon.Transform
        : piece.HasSameUniqueId(m_right.Gear) ? m_right.m_header.m_icon.Transform
        : null;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (GetEntryData(Index) is not { } row) return;
        m_left.UpdateContent(row.EntryLeft, OnEntryClicked);
        m_right.UpdateContent(row.EntryRight, OnEntryClicked);
    }

    protected override void OnDataChanged() => NotifyDirty(delayedUpdate: false);

    bool OnEntryClicked(GuardianEquipmentEntryData cell)
    {
        if (cell is not { EntryType: UiGearEquipmentEntryType.Normal, GuardianGear: { } piece }) return false;
        BreakAnimationsSignal.Dispatch();
        HideDecorationsSignal.Dispatch();
        var gear = Data.GuardianGearDataProvider;
        if (gear.GetGuardianGearDefinition(piece.DefinitionId) is not { } plan) return false;
        if (gear.GetEquippedGearForSlot(SelectedGuardian.UniqueId, plan.Slot) is { } worn) CompareSignal.Dispatch(piece, worn);
        else InspectSignal.Dispatch(piece);
        return true;
    }
}
