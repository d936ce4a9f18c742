namespace Tarvenor.Engine;

/// <summary>The way in which an image fills its rectangle.</summary>
public enum ImageType
{
    /// <summary>The sprite is stretched.</summary>
    Simple,
    /// <summary>The corners keep their size, and only the parts between them are stretched (nine-slice).</summary>
    Sliced,
    /// <summary>The sprite is repeated, with its borders at the edges.</summary>
    Tiled,
    /// <summary>Only a part of the sprite is drawn, for progress bars and clocks.</summary>
    Filled,
}
