using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>What stands where on the part of the world map that the client knows. Areas count on each of their tiles.</summary>
public interface IDynamicMapDataProvider
{
    AbstractWmPointOfInterest? GetEntity(int x, int y);
    bool HasEntity(IntVector2 position);
    bool HasEntity(ushort x, ushort y);
    bool HasEntityOfType(WmEntityType type, ushort x, ushort y);
    bool HasEntityOfType(WmEntityType type, IntVector2 position);
    AbstractWmPointOfInterest? GetEntityOfType(WmEntityType type, ushort x, ushort y);
    AbstractWmPointOfInterest? GetEntityOfType(WmEntityType type, IntVector2 position);

    MapDataCity? GetCity(ushort x, ushort y);
    MapDataDungeon? GetDungeon(ushort x, ushort y);
    MapDataFarmingGround? GetFarmingGround(ushort x, ushort y);
    MapDataMonster? GetMonster(IntVector2 position);
    MapDataMonster? GetMonster(ushort x, ushort y);
    MapDataAllianceBuilding? GetAllianceBuilding(ushort x, ushort y);
    MapDataThroneWarsLocation? GetThroneWarsLocation(ushort x, ushort y);
    bool HasMarchData(long marchId);

    /// <summary>Whether the server has told what is there, and has reported no change since.</summary>
    bool CurrentViewportContainsCoords(IntVector2 position);
    bool CurrentViewportContainsCoords(int x, int z);
    /// <summary>Whether the map shows what is there, even if a change is still being fetched.</summary>
    bool IsShown(IntVector2 position);
}
