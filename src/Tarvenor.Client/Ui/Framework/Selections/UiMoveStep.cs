namespace Tarvenor.Ui.Framework.Selections;

/// How far the player is with moving a building.
public enum UiMoveStep
{
    /// Nothing is being moved.
    None,
    ChooseBuilding,
    ChoosePlace,
    /// He tapped a building that stands where it stands in every city.
    Fixed,
}
