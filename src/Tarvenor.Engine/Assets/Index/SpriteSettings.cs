namespace Tarvenor.Engine;

/// The position of a sprite in its picture. All lengths are in pixels of the picture.
public sealed record SpriteSettings
{
    /// Measured from the top left corner, as in picture files.
    public PixelRect Area { get; init; }
    /// The edges that keep their size when the sprite is stretched (nine-slice).
    public PixelEdges Border { get; init; }
    /// Transparent margins that were removed before packing. They still count for the sprite's size.
    public PixelEdges Margins { get; init; }
    /// Pixels per unit of the interface. It is 2 for parts that are drawn at double size to stay sharp in large windows.
    public float PixelsPerUnit { get; init; } = 1;
}

public readonly record struct PixelRect(int X, int Y, int Width, int Height);

public readonly record struct PixelEdges(int Left, int Bottom, int Right, int Top);
