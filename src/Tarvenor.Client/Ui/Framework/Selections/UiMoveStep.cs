namespace Tarvenor.Ui.Framework.Selections;

/// The steps of moving a building.
public enum UiMoveStep
{
    /// Nothing is being moved.
    None,
    ChooseBuilding,
    ChoosePlace,
    /// The player tapped a building that cannot be moved.
    Fixed,
    /// The player tapped a place where the chosen building cannot stand.
    Misplaced,
}
