namespace Tarvenor.Engine;

/// The way in which an image fills its rectangle.
public enum ImageType
{
    /// The sprite is stretched.
    Simple,
    /// The corners keep their size, and only the parts between them are stretched (nine-slice).
    Sliced,
    /// The sprite is repeated, with its borders at the edges.
    Tiled,
    /// Only a part of the sprite is drawn, for progress bars and clocks.
    Filled,
}
