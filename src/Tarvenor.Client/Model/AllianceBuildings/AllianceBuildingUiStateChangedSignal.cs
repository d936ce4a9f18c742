namespace Tarvenor.Model.AllianceBuildings;

/// What the screens remember of the buildings of alliances has to be worked out again.
public sealed class AllianceBuildingUiStateChangedSignal : Signal;
