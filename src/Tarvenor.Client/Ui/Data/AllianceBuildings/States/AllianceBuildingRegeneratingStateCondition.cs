using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Its stock is refilling.
public sealed class AllianceBuildingRegeneratingStateCondition() : AllianceBuildingInfoCondition(info => info.State == AllianceBuildingState.Regenerating);
