using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// It stands.
public sealed class AllianceBuildingActiveRegularStateCondition() : AllianceBuildingInfoCondition(info => info.State == AllianceBuildingState.Active);
