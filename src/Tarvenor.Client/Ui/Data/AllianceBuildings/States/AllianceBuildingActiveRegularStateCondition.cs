using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>It stands.</summary>
public sealed class AllianceBuildingActiveRegularStateCondition() : AllianceBuildingInfoCondition(info => info.State == AllianceBuildingState.Active);
