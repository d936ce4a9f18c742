namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Another alliance has taken a building that concerns the player's alliance.</summary>
public sealed class AllianceBuildingInvadedSignal : Signal<Shr.AllianceBuildingType>;
