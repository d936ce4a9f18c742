/*
 * Gives one tile-based view over the separate models inside WmDataModel. ProviderOf maps an entity
 * type to its model, and the typed getters and HasEntityOfType go through it. GetEntity and
 * HasEntity without a type instead try the types in s_searchOrder and stop at the first hit. The
 * ushort overloads just build an IntVector2 and forward.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Looks entities up in the map's models by tile.</summary>
public sealed class DynamicMapDataProvider : IDynamicMapDataProvider
{
    /// <summary>Where several things meet, the first of these is found.</summary>
    static readonly WmEntityType[] s_searchOrder =
        [
            WmEntityType.ThroneWarsLocation, WmEntityType.AllianceBuilding, WmEntityType.Dungeon,
            WmEntityType.Monster, WmEntityType.City, WmEntityType.FarmingGround,
        ];

    [Inject] public WmDataModel DataModel { get; set; }

    /// <summary>
    /// A hit counts only if the entity confirms that it occupies this very cell; otherwise the
    /// search goes on with the next type. HasEntity relies on HasPointOfInterest alone and makes no
    /// such check.
    /// </summary>
    public AbstractWmPointOfInterest? GetEntity(int x, int y)
    {
        // The null-forgiving operator holds because ProviderOf has a case for each type in
        // s_searchOrder. A type added there without a case in ProviderOf would throw here.
        foreach (var type in s_searchOrder)
            if (ProviderOf(type)!.GetEntity(x, y) is { } entity && entity.IsOccupyingCell(x, y)) return entity;
        return null;
    }

    public bool HasEntity(ushort x, ushort y) => HasEntity(new(x, y));

    public bool HasEntity(IntVector2 position)
    {
        foreach (var type in s_searchOrder)
            if (HasEntityOfType(type, position)) return true;
        return false;
    }

    public bool HasEntityOfType(WmEntityType type, ushort x, ushort y) => HasEntityOfType(type, new(x, y));
    /// <summary>
    /// A type without a model, such as `Tile` or `None`, gives false here and null in
    /// GetEntityOfType, so callers need not filter types first.
    /// </summary>
    public bool HasEntityOfType(WmEntityType type, IntVector2 position) => ProviderOf(type)?.HasPointOfInterest(position.x, position.y) ?? false;
    public AbstractWmPointOfInterest? GetEntityOfType(WmEntityType type, ushort x, ushort y) => GetEntityOfType(type, new(x, y));
    public AbstractWmPointOfInterest? GetEntityOfType(WmEntityType type, IntVector2 position) => ProviderOf(type)?.GetEntity(position.x, position.y);

    /// <summary>
    /// The casts in these getters let null through but throw if a model returns another class, so
    /// the case in ProviderOf and the cast have to change together.
    /// </summary>
    public MapDataCity? GetCity(ushort x, ushort y) => (MapDataCity?)GetEntityOfType(WmEntityType.City, x, y);
    public MapDataDungeon? GetDungeon(ushort x, ushort y) => (MapDataDungeon?)GetEntityOfType(WmEntityType.Dungeon, x, y);
    public MapDataFarmingGround? GetFarmingGround(ushort x, ushort y) => (MapDataFarmingGround?)GetEntityOfType(WmEntityType.FarmingGround, x, y);
    public MapDataMonster? GetMonster(ushort x, ushort y) => GetMonster(new(x, y));
    public MapDataMonster? GetMonster(IntVector2 position) => (MapDataMonster?)GetEntityOfType(WmEntityType.Monster, position);
    public MapDataAllianceBuilding? GetAllianceBuilding(ushort x, ushort y) => (MapDataAllianceBuilding?)GetEntityOfType(WmEntityType.AllianceBuilding, x, y);
    public MapDataThroneWarsLocation? GetThroneWarsLocation(ushort x, ushort y) =>
        (MapDataThroneWarsLocation?)GetEntityOfType(WmEntityType.ThroneWarsLocation, x, y);
    public bool HasMarchData(long marchId) => DataModel.MarchDataModel.HasMarchData(marchId);

    public bool CurrentViewportContainsCoords(IntVector2 position) => CurrentViewportContainsCoords(position.x, position.y);
    /// <summary>
    /// Contains and Covers answer different questions: IsShown may still be true while a change is
    /// being fetched, when this is false. Use this one where the data must be current.
    /// </summary>
    public bool CurrentViewportContainsCoords(int x, int z) => DataModel.Contains(x, z);
    public bool IsShown(IntVector2 position) => DataModel.Covers(position.x, position.y);

    /// <summary>
    /// Reads the models from DataModel on each call and keeps no reference to them. The default
    /// case is what makes the typed lookups tolerate other types.
    /// </summary>
    IEntityProvider? ProviderOf(WmEntityType type) => type switch
    {
        WmEntityType.FarmingGround => DataModel.FarmingGroundDataModel,
        WmEntityType.City => DataModel.CityDataModel,
        WmEntityType.Monster => DataModel.MonsterDataModel,
        WmEntityType.Dungeon => DataModel.DungeonDataModel,
        WmEntityType.AllianceBuilding => DataModel.AllianceBuildingDataModel,
        WmEntityType.ThroneWarsLocation => DataModel.ThroneWarsLocationDataModel,
        _ => null,
    };
}
