using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

public sealed partial class AllianceBuildingUiStateChooser
{
    /// <summary>A state, and when it is shown.</summary>
    public sealed record StateConditionData(AllianceBuildingUiState State, IAllianceBuildingUiStateCondition Condition);
}
