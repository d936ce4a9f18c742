using Tarvenor.Core;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Geometry shared by the camera, its states and the picker. A ray that misses its plane yields the zero point.</summary>
public static class WmCameraUtils
{
    /// <summary>Points at or above this height cannot be looked at.</summary>
    const float CEILING = 10;
    /// <summary>The lowest level of land, assumed wherever the terrain is not loaded.</summary>
    const byte LAND_LEVEL = 1;

    public static bool CalculateCameraPos(Vector3 point, Vector3 forward, float distance, out Vector3 cameraPos)
    {
        var found = MeetHeight(new(point, -forward), CEILING, out _, out _);
        cameraPos = found ? point - forward * distance : Vector3.Zero;
        return found;
    }

    public static bool CalculateLookAtPointOnLevel(Vector3 cameraPos, Vector3 forward, int level, out float distance, out Vector3 point) =>
        MeetHeight(new(cameraPos, forward), WmUnitConverter.ConvertLogicalToRenderHeight(level), out distance, out point);

    /// <summary>Intersects a ray with the horizontal plane at a height.</summary>
    public static bool MeetHeight(Ray ray, float height, out float distance, out Vector3 point)
    {
        var meets = ray.Meets(new(Vector3.UnitY, -height), out distance);
        point = meets ? ray.At(distance) : Vector3.Zero;
        return meets;
    }

    /// <summary>The point at height 0 under a pixel of the window.</summary>
    public static Vector3 GetGroundPoint(Camera camera, Vector2 screenPoint)
    {
        MeetHeight(ScenePicker.CreateRayFromCameraThroughPosition(camera, screenPoint), 0, out _, out var point);
        return point;
    }

    /// <summary>The first point of land that the view direction meets, testing the highest level first. Water counts as the lowest land.</summary>
    public static Vector3 GetLookAtTile(WmSectorManagerModel? sectorManager, int maxLevel, out byte level, Vector3 cameraPos, Vector3 forward)
    {
        level = FindLookAtLevel(sectorManager, maxLevel, cameraPos, forward);
        CalculateLookAtPointOnLevel(cameraPos, forward, level, out _, out var point);
        return point;
    }

    /// <summary>The level at which the camera looks at a tile. Water counts as the lowest land.</summary>
    public static int GetLookAtLevel(WmSectorManagerModel sectorManager, IntVector2 tile) =>
        Math.Max(GetGridPointHeight(sectorManager, tile.x, tile.y), LAND_LEVEL);

    public static byte GetCurrentLookAtHeight(Camera camera, WmSectorManagerModel? sectorManager, int maxLevel) =>
        FindLookAtLevel(sectorManager, maxLevel, camera.Transform.Position, camera.Transform.Forward);

    /// <summary>True if the tile under the point is at least as high as the level, which then becomes the tile's height.</summary>
    public static bool CheckHit(WmSectorManagerModel sectorManager, Vector3 point, ref byte level)
    {
        if (!GetTileHeight(sectorManager, (int)point.X, (int)point.Z, WmGridPointType.LowerLeft, out var height, out _) || height < level) return false;
        level = height;
        return true;
    }

    /// <summary>False if the tile's sector is not loaded; the height is then 1 and the type -1.</summary>
    public static bool GetTileHeight(WmSectorManagerModel sectorManager, int x, int z, WmGridPointType gridPointType, out byte tileHeight, out int tileType)
    {
        tileHeight = LAND_LEVEL;
        tileType = -1;
        var tile = WmGridData.ConvertToLowerLeftGridPoint(new(x, z), gridPointType);
        if (sectorManager.GetSector(tile.x, tile.y) is not { IsLoaded: true, GridData: { } grid }) return false;

        sectorManager.GetLocalCoordsByGlobalCoords(tile.x, tile.y, out var localX, out var localY);
        tileHeight = grid.GetGridPointHeight(localX, localY);
        tileType = (int)grid.GetTileType(localX, localY);
        return true;
    }

    /// <summary>0 if the sector is not loaded.</summary>
    public static int GetGridPointHeight(WmSectorManagerModel sectorManager, int x, int z) =>
        GetTileHeight(sectorManager, x, z, WmGridPointType.LowerLeft, out var height, out _) ? height : 0;

    /// <summary>True also if the tile's sector cannot be read, so that nobody waits for it for ever.</summary>
    public static bool IsLoadingOver(WmSectorManagerModel sectorManager, IntVector2 tile) =>
        sectorManager.GetSector(tile.x, tile.y) is { State: not WmSector.LoadingState.Uninitialized };

    /// <summary>The tile under a point of the map, or the nearest one of a world with so many tiles a side. Tile x covers x - 1 to x.</summary>
    public static IntVector2 GetTileAt(Vector2 point, int worldSide)
    {
        var last = Math.Max(0, worldSide - 1);
        return new(Math.Clamp((int)(point.X + 1), 0, last), Math.Clamp((int)(point.Y + 1), 0, last));
    }

    /// <summary>The middle of a tile at a drawn height.</summary>
    public static Vector3 GetTileCenter(IntVector2 lowerLeftGridPoint, float height)
    {
        var center = WmGridData.GetCenterOfTile(lowerLeftGridPoint, WmGridPointType.LowerLeft);
        return new(center.X, height, center.Y);
    }

    static byte FindLookAtLevel(WmSectorManagerModel? sectorManager, int maxLevel, Vector3 cameraPos, Vector3 forward)
    {
        if (sectorManager == null) return LAND_LEVEL;
        for (var tried = maxLevel; tried >= LAND_LEVEL; tried--)
        {
            var level = (byte)tried;
            CalculateLookAtPointOnLevel(cameraPos, forward, tried, out _, out var point);
            if (CheckHit(sectorManager, point, ref level)) return level;
        }
        return LAND_LEVEL;
    }
}
