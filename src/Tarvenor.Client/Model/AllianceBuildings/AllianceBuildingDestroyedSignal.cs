namespace Tarvenor.Model.AllianceBuildings;

/// <summary>A building of the player's alliance no longer exists.</summary>
public sealed class AllianceBuildingDestroyedSignal : Signal<Shr.AllianceBuildingType>;
