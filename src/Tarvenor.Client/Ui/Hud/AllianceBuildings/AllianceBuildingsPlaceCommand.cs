/*
 * Checks the player's permission and then sends the map into build mode with the chosen building
 * and a starting position, or explains in a message box why placing is not allowed.
 */
using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Hud.AllianceBuildings;

/// <summary>Starts build mode on the map: for a citadel at the player's city, for other buildings at the alliance's citadel.</summary>
public sealed class AllianceBuildingsPlaceCommand : Command
{
    [Inject] public AllianceBuildingFullData Building { get; set; }
    [Inject] public IAllianceDataProvider AllianceDataProvider { get; set; }
    [Inject] public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }
    [Inject] public ICityDataProvider CityDataProvider { get; set; }
    [Inject] public WmGoToBuildModeSignal WmGoToBuildModeSignal { get; set; }

    public override void Execute()
    {
        if (AllianceDataProvider.HasPermission(UiAlliancePermission.PlaceAllianceBuilding))
            WmGoToBuildModeSignal.Dispatch(Building.Type, Building.StaticData, Building.LevelData, GetStart());
        else
            UiView.MessageBox?.ShowInfo(
                "base.alliance_buildings.building_placing_not_allowed_headline", "base.alliance_buildings.building_placing_not_allowed_message");
    }

    /// <summary>
    /// The start is only where build mode opens. A citadel starts at the player's city.
    /// </summary>
    IntVector2 GetStart()
    {
        if (Building.Type != AllianceBuildingType.Citadel)
        {
            long citadelId = AllianceBuildingsDataProvider.GetBuildingIdForPlayerAlliance(AllianceBuildingType.Citadel);
            // The pattern needs known building data with at least one coordinate, and takes the
            // first. If the alliance has no such citadel, the start falls back to the player's
            // city instead of failing.
            if (AllianceBuildingsDataProvider.GetAllianceBuildingInfo(citadelId) is { Coordinates: [var first, ..] }) return first;
        }
        return CityDataProvider.PlayerCityPosition;
    }
}
