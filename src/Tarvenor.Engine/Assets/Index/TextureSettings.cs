namespace Tarvenor.Engine;

/// The import settings of a picture. In an atlas, they apply to all sprites.
public sealed record TextureSettings
{
    /// Repeats the texture beyond its edges instead of clamping to the last pixel.
    public bool Repeat { get; init; }
    /// Uses nearest-neighbour filtering instead of interpolation.
    public bool Hard { get; init; }
    public bool MipMaps { get; init; }
}
