namespace Tarvenor.Engine;

enum TextureFormat
{
    /// <summary>Four bytes: red, green, blue, alpha.</summary>
    Rgba8,
    /// <summary>One byte per pixel, which shaders read as all four channels. Used for glyphs, which are white with premultiplied alpha.</summary>
    Coverage8,
    /// <summary>Four half-precision floats, for colours above 1.</summary>
    Rgba16F,
    /// <summary>Depth. Shaders read it as a `sampler2DShadow`, which returns 1 for lit points.</summary>
    Shadow,
}

readonly record struct TextureSpec(int Width, int Height, TextureFormat Format = TextureFormat.Rgba8,
    bool MipMaps = false, bool Repeat = false, bool Hard = false);
