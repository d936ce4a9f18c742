namespace Tarvenor.Ui.Screens.Equipments;

/// What a cell of the equipment list holds.
public enum UiGearEquipmentEntryType
{
    Normal = 0,
    /// A piece that cannot be used at the moment, shown in grey.
    FilteredOut = 1,
    Empty = 2,
    /// An empty cell at the end of a row with one piece.
    Invisible = 3,
}
