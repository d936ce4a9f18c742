namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The steps of moving a building.</summary>
public enum UiMoveStep
{
    /// <summary>Nothing is being moved.</summary>
    None,
    ChooseBuilding,
    ChoosePlace,
    /// <summary>The player tapped a building that cannot be moved.</summary>
    Fixed,
    /// <summary>The player tapped a place where the chosen building cannot stand.</summary>
    Misplaced,
}
