namespace Tarvenor.Model.AllianceBuildings;

/// Another alliance has taken a building that concerns the player's alliance.
public sealed class AllianceBuildingInvadedSignal : Signal<Shr.AllianceBuildingType>;
