using Tarvenor.Model.Gear;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>A row of the equipment list: two pieces, or one alone.</summary>
public sealed class GuardianEquipmentDoubleEntryData(GuardianEquipmentEntryData left, GuardianEquipmentEntryData? right) : UiListEntryData
{
    public GuardianEquipmentEntryData EntryLeft { get; } = left;
    public GuardianEquipmentEntryData EntryRight { get; } = right ?? new(null, UiGearEquipmentEntryType.Invisible, IsLocked: false, IsSelected: false);
}

/// <param name="IsLocked">True if the guardian's level is too low for the piece.</param>
/// <param name="IsSelected">True while the piece is open in the inspector.</param>
public readonly record struct GuardianEquipmentEntryData(GuardianGear? GuardianGear, UiGearEquipmentEntryType EntryType, bool IsLocked, bool IsSelected);
