namespace Tarvenor.Engine;

/// How a picture fills its rectangle.
public enum ImageType
{
    /// Stretched.
    Simple,
    /// Its corners keep their size; only what lies between is stretched.
    Sliced,
    /// Repeated; its edges frame it.
    Tiled,
    /// A part of it, as bars and clocks show it.
    Filled,
}
