namespace Tarvenor.Model.AllianceBuildings;

/// <summary>What the screens remember of the buildings of alliances has to be worked out again.</summary>
public sealed class AllianceBuildingUiStateChangedSignal : Signal;
