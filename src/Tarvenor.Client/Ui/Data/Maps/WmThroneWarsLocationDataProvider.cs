/*
 * Looks up throne wars locations by global tile in the map's data model, either for given
 * coordinates or for the selected tile. Whether a location is friendly depends on the alliance
 * that occupies it.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Finds the throne-wars location that covers a tile.</summary>
public sealed class WmThroneWarsLocationDataProvider : IWmWorldMapAreaOfInterestDataProvider<MapDataThroneWarsLocation>
{
    [Inject] public WmThroneWarsLocationDataModel LocationModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public MapDataThroneWarsLocation? GetMapBuilding(int globalX, int globalY) => LocationModel.GetThroneWarsLocation(globalX, globalY);
    public MapDataThroneWarsLocation? GetMapBuilding(IntVector2 globalCoordinates) => GetMapBuilding(globalCoordinates.x, globalCoordinates.y);
    public MapDataThroneWarsLocation? GetSelectedEntity() => GetMapBuilding(SelectionModel.SelectedMapPosition);
    /// <summary>
    /// A location that no alliance occupies is not an ally. Otherwise the player data decide by the
    /// occupying alliance's id.
    /// </summary>
    public bool IsAlly(MapDataThroneWarsLocation building) =>
        building.OccupyingAllianceInfo is { } holder && PlayerDataProvider.IsAllied(holder.id);
}
