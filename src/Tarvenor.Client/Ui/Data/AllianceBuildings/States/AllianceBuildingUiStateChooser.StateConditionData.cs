using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

public sealed partial class AllianceBuildingUiStateChooser
{
    /// A state, and when it is shown.
    public sealed record StateConditionData(AllianceBuildingUiState State, IAllianceBuildingUiStateCondition Condition);
}
