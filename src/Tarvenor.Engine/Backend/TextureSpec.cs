namespace Tarvenor.Engine;

enum TextureFormat
{
    /// Four bytes: red, green, blue, alpha.
    Rgba8,
    /// One byte per pixel, which shaders read as all four channels. Used for glyphs, which are white with premultiplied alpha.
    Coverage8,
    /// Four half-precision floats, for colours above 1.
    Rgba16F,
    /// Depth. Shaders read it as a `sampler2DShadow`, which returns 1 for lit points.
    Shadow,
}

readonly record struct TextureSpec(int Width, int Height, TextureFormat Format = TextureFormat.Rgba8,
    bool MipMaps = false, bool Repeat = false, bool Hard = false);
