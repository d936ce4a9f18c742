using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Decides whether a building, or a type of building, is shown in a certain state.
public interface IAllianceBuildingUiStateCondition
{
    bool IsValid(AllianceBuildingFullData building);
}
