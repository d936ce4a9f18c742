namespace Tarvenor.Engine;

/// How the pixels of a picture are read. Holds for every sprite of an atlas, too.
public sealed record TextureSettings
{
    /// Goes on at the other side instead of holding the last pixel.
    public bool Repeat { get; init; }
    /// Shows hard pixels instead of blending between them.
    public bool Hard { get; init; }
    public bool MipMaps { get; init; }
}
