using System.Runtime.InteropServices;
using SkiaSharp;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.Content.Maps;

/// <summary>Renders the world map for the strategic map: regions in their colours with rivers, plateaus and groves, surrounded by sea.</summary>
static class OverviewPicture
{
    const int Size = 1280;
    /// <summary>In tiles: the distance from the coast at which the sea reaches its full depth. It must be less than the picture's margin.</summary>
    const float Shelf = 28;

    public static byte[] Paint(Relief relief, Vegetation vegetation)
    {
        var pixels = new Color32[Size * Size];
        Parallel.For(0, Size, row =>
        {
            for (int column = 0; column < Size; column++) pixels[row * Size + column] = ColorAt(relief, vegetation, ToTiles(column), ToTiles(Size - 1 - row));
        });
        return SectorPictures.Png(MemoryMarshal.AsBytes(pixels.AsSpan()), new(Size, Size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
    }

    static float ToTiles(int pixel) => ((pixel + 0.5f) / Size - StrategicMapPicture.MARGIN) / (1 - 2 * StrategicMapPicture.MARGIN) * WorldLayout.Side;

    static Color ColorAt(Relief relief, Vegetation vegetation, float x, float y)
    {
        var inside = Vector2.Clamp(new(x, y), Vector2.Zero, new(WorldLayout.Side - 1));
        float offshore = Vector2.Distance(inside, new(x, y));
        var water = Color.Lerp(Color.Hex("#35B4CC"), StrategicMapPicture.Sea, MathF.Sqrt(Maths.Clamp01(offshore / Shelf)));
        if (offshore > 0) return water;

        var land = Land.At((int)x, (int)y);
        float level = Blend((a, b) => relief[a, b], x, y), lit = level - Blend((a, b) => relief[a, b], x - 0.9f, y + 0.9f);
        float grove = Blend((a, b) => WorldTiles.Contains(a, b) && vegetation[a, b] is { } kind && land.Tall.Contains(kind) ? 1 : 0, x, y);
        var ground = Color.Lerp(land.Ground, land.Patch, Maths.Clamp01(Noise.At(x * 0.06f, y * 0.06f) * 3 - 1.2f));
        ground = Color.Lerp(ground, land.Grass * 0.72f, grove * 0.7f);
        ground = Color.Lerp(ground, land.Cliff, Maths.Clamp01(level - Relief.Lowland) * 0.3f) * (1 + 0.18f * lit);
        return Color.Lerp(water, ground, Maths.Clamp01(level * 3 - 1)) with { A = 1 };
    }

    /// <summary>Interpolates a value between grid points bilinearly.</summary>
    static float Blend(Func<int, int, float> at, float x, float y)
    {
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(y);
        return float.Lerp(
            float.Lerp(at(column, row), at(column + 1, row), x - column),
            float.Lerp(at(column, row + 1), at(column + 1, row + 1), x - column), y - row);
    }
}
