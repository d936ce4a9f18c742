using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Holds for a type that is not placed yet, depending on the research that unlocks it. One of the given states is enough.</summary>
public abstract class AllianceBuildingResearchCondition(DivinePowerState states) : IAllianceBuildingUiStateCondition
{
    [Inject] public IDivinePowersDataProvider DivinePowersDataProvider { get; set; }

    public bool IsValid(AllianceBuildingFullData building) => !building.HasBuildingInstance
        && (DivinePowersDataProvider.GetDivinePowerState(building.StaticData.RequiredDivinePowerId, UiDivinePowerGroup.AllianceBuilding) & states) != 0;
}
