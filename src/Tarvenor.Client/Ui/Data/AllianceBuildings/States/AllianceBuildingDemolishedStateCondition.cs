using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// It has been demolished.
public sealed class AllianceBuildingDemolishedStateCondition() : AllianceBuildingInfoCondition(info => info.State == AllianceBuildingState.Demolished);
