namespace Tarvenor.Ui.Screens.AllianceBuildings.Boosts;

/// The bonuses of a building: for the whole alliance, and inside its territory.
public sealed record BoostListViewModel(IReadOnlyList<BoostEntryViewModel> GlobalModifiers, IReadOnlyList<BoostEntryViewModel> TerritoryModifiers);
