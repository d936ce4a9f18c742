namespace Tarvenor.Ui.Hud.Actions;

/// All that one kind of building offers.
/// <param name="List">For each of its states.</param>
public sealed record BuildingActionList(IReadOnlyList<BuildingAction> List, IReadOnlyList<CustomAction> CustomActions);
