using System.Runtime.InteropServices;
using SkiaSharp;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.Content.Maps;

/// <summary>Renders the two textures of the sector whose first grid point is (left, bottom). Positions are in grid points.</summary>
sealed class SectorPictures(Relief relief, Vegetation vegetation, int left, int bottom)
{
    const int Side = WorldLayout.SectorSide, SplatPerTile = 2, DepthPerTile = 8;
    /// <summary>The heights above and below the water that correspond to black and white in the depth map.</summary>
    const float DepthAbove = 0.1f, DepthBelow = 0.95f;
    /// <summary>The offset of a plateau's shadow, in tiles.</summary>
    static readonly Vector2 s_shadow = new(0.45f, 0.4f);

    readonly Land _land = Land.At(left, bottom);

    /// <summary>The colour of the ground. Alpha is reduced to 0.5 at cracks with lava, but not further, because textures are
    /// loaded with premultiplied alpha.</summary>
    public byte[] Splat()
    {
        const int Size = Side * SplatPerTile;
        var pixels = new Color32[Size * Size];
        for (int i = 0; i < pixels.Length; i++)
            pixels[i] = GroundAt(left + (i % Size + 0.5f) / SplatPerTile, bottom + Side - (i / Size + 0.5f) / SplatPerTile);
        return Png(MemoryMarshal.AsBytes(pixels.AsSpan()), new(Size, Size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
    }

    /// <summary>The depth of the water. It matches the meshes of the river banks exactly, so that foam follows the shoreline.</summary>
    public byte[] Depth()
    {
        const int Size = Side * DepthPerTile;
        var pixels = new byte[Size * Size];
        for (int y = 0; y < Side; y++)
            for (int x = 0; x < Side; x++)
            {
                if (relief.ToWater(left + x + 0.5f, bottom + y + 0.5f) > 1.4f) continue;
                bool isOpenWater = relief.ToLand(left + x + 0.5f, bottom + y + 0.5f) > 3.8f;
                for (int i = 0; i < DepthPerTile * DepthPerTile; i++)
                {
                    int column = x * DepthPerTile + i % DepthPerTile, row = y * DepthPerTile + i / DepthPerTile;
                    float depth = isOpenWater ? DepthBelow : DepthAt(left + (column + 0.5f) / DepthPerTile, bottom + (row + 0.5f) / DepthPerTile);
                    pixels[(Size - 1 - row) * Size + column] = (byte)MathF.Round(255 * Maths.Clamp01((depth + DepthAbove) / (DepthAbove + DepthBelow)));
                }
            }
        return Png(pixels, new(Size, Size, SKColorType.Gray8, SKAlphaType.Opaque));
    }

    Color GroundAt(float x, float y)
    {
        float mottle = Noise.At(x * 0.45f, y * 0.45f) * 0.65f + Noise.At(x * 1.3f + 9, y * 1.3f) * 0.35f, meadow = Noise.At(x * 0.11f + 80, y * 0.11f);
        float sand = 1.35f - relief.ToWater(x, y) - mottle * 0.7f, level = LevelAt(x, y);
        var color = Color.Lerp(_land.Ground * (0.91f + 0.16f * mottle), _land.Patch, Math.Clamp(mottle * 1.2f + meadow * 1.4f - 1.35f, 0, 0.7f));
        color = Color.Lerp(color, _land.Beach * 0.93f, Math.Clamp(sand * 2.5f, 0, 0.8f));

        // The terrain casts no shadows, so plateaus are painted lighter and the ground behind them darker.
        float shade = Maths.Clamp01((LevelAt(x - s_shadow.X, y - s_shadow.Y) - MathF.Max(level, Relief.Lowland)) * 2.5f) * Maths.Clamp01((1.65f - level) * 4);
        color *= 1 + 0.05f * Maths.Clamp01(level - Relief.Lowland) - 0.26f * shade;

        // Darkens the ground under trees and rocks, which would seem to float when shadows are disabled.
        color *= 1 - 0.13f * Sample(x - 0.15f, y - 0.15f, (column, row) => vegetation.IsOvergrown(column, row) ? 1 : 0);

        float heat = _land.Region == WmRegionType.Vulcano && sand < -0.5f ? Maths.Clamp01(Noise.At(x * 0.3f, y * 0.3f + 30) * 5 - 2.4f) : 0;
        return color with { A = 1 - heat / 2 };
    }

    float LevelAt(float x, float y) => Sample(x, y, (column, row) => relief[column, row]);

    static float Sample(float x, float y, Func<int, int, float> atGridPoint)
    {
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(y);
        return float.Lerp(
            float.Lerp(atGridPoint(column, row), atGridPoint(column + 1, row), x - column),
            float.Lerp(atGridPoint(column, row + 1), atGridPoint(column + 1, row + 1), x - column), y - row);
    }

    float DepthAt(float x, float y)
    {
        var drawn = new Vector2(x, y);
        var at = drawn - Wander(drawn - Wander(drawn));
        int column = (int)MathF.Floor(at.X), row = (int)MathF.Floor(at.Y);
        var (level, type, uphill) = relief.TileAt(column, row);
        if (level != Relief.River) return -DepthAbove;
        float height = SlopeProfile.Bank.HeightAt(SlopeProfile.ShareAt(type, uphill, at - new Vector2(column + 0.5f, row + 0.5f)));

        // At the sector's edge the water has its full depth, so that there is no seam to the next sector or the sea.
        float fromEdge = Side / 2 - MathF.Max(MathF.Abs(x - left - Side / 2), MathF.Abs(y - bottom - Side / 2));
        return WmGroundAssets.WATER_LEVEL - height + 0.3f * Maths.Clamp01(MathF.Max((relief.ToLand(x, y) - 1) / 2, (2 - fromEdge) / 1.5f));
    }

    /// <summary>Returns the displacement that the terrain shader applies, so that shores are not straight. Must match `wandered` in World/Land.</summary>
    static Vector2 Wander(Vector2 at)
    {
        int x = (int)MathF.Floor(at.X), y = (int)MathF.Floor(at.Y);
        return WmGroundAssets.WANDER
            * Vector2.Lerp(Vector2.Lerp(Of(x, y), Of(x + 1, y), at.X - x), Vector2.Lerp(Of(x, y + 1), Of(x + 1, y + 1), at.X - x), at.Y - y);

        static Vector2 Of(int x, int y)
        {
            uint hash = (uint)(x * 374761393 + y * 668265263);
            hash = (hash ^ hash >> 13) * 1274126177;
            hash ^= hash >> 16;
            return new((hash & 0xFFFF) / 65535f - 0.5f, (hash >> 16) / 65535f - 0.5f);
        }
    }

    /// <summary>Rows are ordered from top to bottom.</summary>
    public static byte[] Png(ReadOnlySpan<byte> pixels, SKImageInfo info)
    {
        using var image = SKImage.FromPixelCopy(info, pixels);
        using var pixmap = image.PeekPixels();
        using var png = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 3))!;
        return png.ToArray();
    }
}
