using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;

namespace Tarvenor.Ui.Data.AllianceBuildings;

/// <summary>The state that previews of a building show.</summary>
public static class AllianceBuildingStateInfoExtensions
{
    extension(AllianceBuildingStateInfo)
    {
        /// <summary>A building that is unknown or demolished looks like a finished one of this alliance.</summary>
        public static AllianceBuildingStateInfo GetFromBuildingId(IAllianceBuildingsDataProvider buildings, long buildingId, int allianceId) =>
            buildings.GetAllianceBuildingInfo(buildingId) is { State: not AllianceBuildingState.Demolished } info ? info : new() { AllianceId = allianceId };
    }
}
