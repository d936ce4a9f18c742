namespace Tarvenor.Engine;

/// <summary>The position of a sprite in its picture. All lengths are in pixels of the picture.</summary>
public sealed record SpriteSettings
{
    /// <summary>Measured from the top left corner, as in picture files.</summary>
    public PixelRect Area { get; init; }
    /// <summary>The edges that keep their size when the sprite is stretched (nine-slice).</summary>
    public PixelEdges Border { get; init; }
    /// <summary>Transparent margins that were removed before packing. They still count for the sprite's size.</summary>
    public PixelEdges Margins { get; init; }
    /// <summary>Pixels per unit of the interface. It is 2 for parts that are drawn at double size to stay sharp in large windows.</summary>
    public float PixelsPerUnit { get; init; } = 1;
}

public readonly record struct PixelRect(int X, int Y, int Width, int Height);

public readonly record struct PixelEdges(int Left, int Bottom, int Right, int Top);
