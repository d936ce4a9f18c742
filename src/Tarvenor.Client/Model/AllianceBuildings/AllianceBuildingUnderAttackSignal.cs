namespace Tarvenor.Model.AllianceBuildings;

/// Somebody marches on a building of the player's alliance.
public sealed class AllianceBuildingUnderAttackSignal : Signal<Shr.AllianceBuildingType>;
