namespace Tarvenor.Engine;

/// <summary>The import settings of a picture. In an atlas, they apply to all sprites.</summary>
public sealed record TextureSettings
{
    /// <summary>Repeats the texture beyond its edges instead of clamping to the last pixel.</summary>
    public bool Repeat { get; init; }
    /// <summary>Uses nearest-neighbour filtering instead of interpolation.</summary>
    public bool Hard { get; init; }
    public bool MipMaps { get; init; }
}
