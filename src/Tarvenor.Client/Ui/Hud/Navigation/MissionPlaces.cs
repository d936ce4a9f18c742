using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Finds the building in which a mission is done.</summary>
public static class MissionPlaces
{
    /// <summary>`Invalid` for missions outside the city.</summary>
    public static UiBuildingType GetBuilding(Resp.MissionData mission) => UiView.Data.MissionsDataProvider.GetType(mission) switch
    {
        UiMissionType.Build => UiEnumHelper.GetEnumForBuildingName(mission.target),
        UiMissionType.Train => UiView.Data.MissionsDataProvider.IsFortifyMission(mission) ? UiBuildingType.Stronghold : UiBuildingType.Barracks,
        UiMissionType.Research => UiEnumHelper.GetBuildingTypeForDivinePowerGroup(UiView.Data.DivinePowersDataProvider.GetGroup(mission.target)),
        _ => UiBuildingType.Invalid,
    };
}
