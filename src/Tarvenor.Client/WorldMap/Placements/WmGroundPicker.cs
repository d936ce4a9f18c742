using Tarvenor.Core;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Finds the tile under a pixel of the screen.</summary>
static class WmGroundPicker
{
    /// <summary>Higher ground hides the lower ground behind it.</summary>
    static readonly int[] s_heights = [2, 1, 0];

    /// <summary>False if there is no tile, or while the map takes no input.</summary>
    public static bool Find(WmView worldMap, Vector2 screenPoint, out Vector3 point, out IntVector2 tile)
    {
        (point, tile) = (Vector3.Zero, IntVector2.zero);
        if (!worldMap.ProcessInput) return false;
        var ray = ScenePicker.CreateRayFromCameraThroughPosition(worldMap.m_camera, screenPoint);
        int highest = -1;
        foreach (int level in s_heights)
        {
            WmCameraUtils.MeetHeight(ray, WmUnitConverter.ConvertLogicalToRenderHeight(level), out _, out var met);
            var candidate = new IntVector2((int)(met.X + 1), (int)(met.Z + 1));
            int found = worldMap.GetGridPointHeight(candidate.x, candidate.y);
            if (found <= highest && found != level) continue;
            (highest, tile) = (found, candidate);
            if (found == level) break;
        }
        // At a cliff no level may fit. The tile is then the highest of those that the ray passes.
        WmCameraUtils.MeetHeight(ray, WmUnitConverter.ConvertLogicalToRenderHeight(highest), out _, out point);
        return worldMap.ValidCoords(tile.x, tile.y) && worldMap.IsSectorLoaded(tile.x, tile.y);
    }
}
