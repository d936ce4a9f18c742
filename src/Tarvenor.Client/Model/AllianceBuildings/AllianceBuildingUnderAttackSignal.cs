namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Somebody marches on a building of the player's alliance.</summary>
public sealed class AllianceBuildingUnderAttackSignal : Signal<Shr.AllianceBuildingType>;
