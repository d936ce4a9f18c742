/*
 * Looks up alliance buildings by global tile in the map's data model. The other lookups all end in
 * the one by x and y, so a change there reaches them too.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Finds the alliance building that covers a tile.</summary>
public sealed class WmAllianceAreaOfInterestDataProvider : IWmWorldMapAreaOfInterestDataProvider<MapDataAllianceBuilding>
{
    [Inject] public WmAllianceBuildingDataModel WmAllianceBuildingsDataModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public MapDataAllianceBuilding? GetMapBuilding(int globalX, int globalY) => WmAllianceBuildingsDataModel.GetAllianceBuilding(globalX, globalY);
    public MapDataAllianceBuilding? GetMapBuilding(IntVector2 globalCoordinates) => GetMapBuilding(globalCoordinates.x, globalCoordinates.y);
    /// <summary>
    /// Goes by the selected tile alone, so it is null when the model knows no building there.
    /// </summary>
    public MapDataAllianceBuilding? GetSelectedEntity() => GetMapBuilding(SelectionModel.SelectedMapPosition);
    public bool IsAlly(MapDataAllianceBuilding building) => WmAllianceBuildingsDataModel.IsAllied(building);
}
