namespace Tarvenor.Ui.Screens.AllianceBuildings.Boosts;

/// <summary>The bonuses of a building: for the whole alliance, and inside its territory.</summary>
public sealed record BoostListViewModel(IReadOnlyList<BoostEntryViewModel> GlobalModifiers, IReadOnlyList<BoostEntryViewModel> TerritoryModifiers);
