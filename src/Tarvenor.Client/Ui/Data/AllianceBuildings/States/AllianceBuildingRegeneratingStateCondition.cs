using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Its stock is refilling.</summary>
public sealed class AllianceBuildingRegeneratingStateCondition() : AllianceBuildingInfoCondition(info => info.State == AllianceBuildingState.Regenerating);
