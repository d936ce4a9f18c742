namespace Tarvenor.Ui.Data.Maps;

/// <summary>Finds the player's marches to the contested places of the throne wars.</summary>
public sealed class ThroneWarsLocationMarchDataProvider : PointOfInterestMarchDataProvider, IThroneWarsLocationMarchDataProvider;
