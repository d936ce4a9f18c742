namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>What a cell of the equipment list holds.</summary>
public enum UiGearEquipmentEntryType
{
    Normal = 0,
    /// <summary>A piece that cannot be used at the moment, shown in grey.</summary>
    FilteredOut = 1,
    Empty = 2,
    /// <summary>An empty cell at the end of a row with one piece.</summary>
    Invisible = 3,
}
