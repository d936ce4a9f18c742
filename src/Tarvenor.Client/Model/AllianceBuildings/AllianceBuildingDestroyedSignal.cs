namespace Tarvenor.Model.AllianceBuildings;

/// A building of the player's alliance no longer exists.
public sealed class AllianceBuildingDestroyedSignal : Signal<Shr.AllianceBuildingType>;
