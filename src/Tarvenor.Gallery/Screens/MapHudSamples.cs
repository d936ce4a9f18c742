/*
 * Stages the map HUD previews by putting the models into a known state before the scene opens. The
 * locator needs just a look-at point, while the strategic map also needs the throne war locations
 * of the sample world. The alliance variant derives from the plain strategic map and lays members
 * and a citadel over the same view.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.ThroneWars;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Locators;
using Tarvenor.Ui.Screens.StrategicMaps;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Gallery.Screens;

[Preview("Hud.Locator")]
sealed class LocatorSample : WindowSample<LocatorScene>
{
    protected override void Choose() => Get<WmViewModel>().SetCurrentLookAt(new(531.5f, 1, 95.5f));
}

[Preview("Hud.StrategicMap")]
class StrategicMapSample : WindowSample<StrategicMapScene>
{
    protected override void Choose()
    {
        Get<ThroneWarsModel>().Initialize([], SampleWorld.Definitions().throneWarsLocations);
        Get<WmViewModel>().SetCurrentLookAt(new(200, 1, 180));
    }
}

[SceneBuilder("Hud.StrategicMap.Alliance")]
sealed class StrategicMapWithAlliance : StrategicMapSample
{
    protected override void Choose()
    {
        // Loads the locations and the look-at point first, so that the update below adds to the
        // plain sample.
        base.Choose();
        // Bek (440, 420) and Neighbor (444, 424) lie four apart on both axes, while Amunet and the
        // citadel stand well clear of them.
        Get<StrategicMapModel>().Update(new()
        {
            allianceMemberList = new()
            {
                members =
                [
                    Member(8, "Amunet", Shr.AllianceRank.AllianceRank_LEADER, 290, 440),
                    Member(9, "Bek", Shr.AllianceRank.AllianceRank_RANK_1, 440, 420),
                    Member(10, "Neighbor", Shr.AllianceRank.AllianceRank_RANK_1, 444, 424),
                ],
            },
            allianceBuildingInfoList = new()
            {
                allianceBuildings = [new() { type = Shr.AllianceBuildingType.AllianceBuildingType_CITADEL, coordinates = [new() { x = 350, y = 450 }] }],
            },
        });
    }

    static Resp.AllianceMember Member(int id, string name, Shr.AllianceRank rank, int x, int y) =>
        new() { member = new() { id = id, name = name, allianceRank = rank, alliance = new() { tag = "NIL" } }, coordinates = new() { x = x, y = y } };
}
