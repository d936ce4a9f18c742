using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Decides whether a building, or a type of building, is shown in a certain state.</summary>
public interface IAllianceBuildingUiStateCondition
{
    bool IsValid(AllianceBuildingFullData building);
}
