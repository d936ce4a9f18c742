using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>It has been demolished.</summary>
public sealed class AllianceBuildingDemolishedStateCondition() : AllianceBuildingInfoCondition(info => info.State == AllianceBuildingState.Demolished);
