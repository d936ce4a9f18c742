namespace Tarvenor.Ui.Framework.Selections;

/// What the player has chosen, and what the next screen is about.
public interface IUiSelectionModel
{
    /// -1 for none.
    int BuildingSlotId { get; set; }
}
