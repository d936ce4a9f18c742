namespace Tarvenor.Ui.Hud.Actions;

/// <summary>The actions of a building type.</summary>
/// <param name="List">One entry for each building state.</param>
public sealed record BuildingActionList(IReadOnlyList<BuildingAction> List, IReadOnlyList<CustomAction> CustomActions);
