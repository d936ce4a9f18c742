using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Holds for a building on the map, depending on what the server has told of it.</summary>
public abstract class AllianceBuildingInfoCondition(Func<AllianceBuildingInfo, bool> holds) : IAllianceBuildingUiStateCondition
{
    public bool IsValid(AllianceBuildingFullData building) => building.Info is { } info && holds(info);
}
