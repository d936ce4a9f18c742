namespace Tarvenor.Engine;

/// Where a sprite lies in its picture. All lengths are pixels of the picture.
public sealed record SpriteSettings
{
    /// From the top left corner of the picture, as picture files count.
    public PixelRect Area { get; init; }
    /// What keeps its size when the sprite is stretched as nine slices.
    public PixelEdges Border { get; init; }
    /// Transparent edges that were cut off before packing: the sprite counts as that much larger than its area.
    public PixelEdges Margins { get; init; }
    /// Pixels to one unit of the interface: 2 for parts that are drawn at double size to stay crisp in large windows.
    public float PixelsPerUnit { get; init; } = 1;
}

public readonly record struct PixelRect(int X, int Y, int Width, int Height);

public readonly record struct PixelEdges(int Left, int Bottom, int Right, int Top);
