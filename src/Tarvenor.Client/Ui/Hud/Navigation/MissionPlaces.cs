using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Converters;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// Where missions are done.
static class MissionPlaces
{
    const string FORTIFICATION = "FORTIFICATION";

    /// Of missions to train something.
    public static UiBuildingType TrainingPlace(Resp.MissionData mission) => mission.target.StartsWith(FORTIFICATION, StringComparison.Ordinal) ? UiBuildingType.Stronghold : UiBuildingType.Barracks;

    /// Missions are only proposed if their place is part of the game. A screen that is looked at alone shows all.
    public static bool Exists(Resp.MissionData mission) => UiView.DialogManager is not { } dialogs || UiView.Data.MissionsDataProvider.GetType(mission) switch
    {
        UiMissionType.Build => mission.level > 1 || dialogs.Exists(DialogType.CreateBuilding),
        UiMissionType.Train => dialogs.Exists(TrainingPlace(mission)),
        UiMissionType.Research => dialogs.Exists(UiEnumHelper.GetBuildingTypeForDivinePowerGroup(UiView.Data.DivinePowersDataProvider.GetGroup(mission.target))),
        UiMissionType.Hunt => Scenes.Names.Contains(GameConfig.SCENE_WORLDMAP),
        _ => false,
    };
}
