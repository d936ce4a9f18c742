namespace Tarvenor.Ui.Hud.Actions;

/// The actions of a building type.
/// <param name="List">One entry for each building state.</param>
public sealed record BuildingActionList(IReadOnlyList<BuildingAction> List, IReadOnlyList<CustomAction> CustomActions);
