namespace Tarvenor.Ui.Data.Maps;

/// Finds the player's marches to the contested places of the throne wars.
public sealed class ThroneWarsLocationMarchDataProvider : PointOfInterestMarchDataProvider, IThroneWarsLocationMarchDataProvider;
