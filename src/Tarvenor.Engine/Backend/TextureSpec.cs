namespace Tarvenor.Engine;

enum TextureFormat
{
    /// Four bytes: red, green, blue, opacity.
    Rgba8,
    /// One byte a pixel that is read as all four channels: glyphs, as white pictures that are multiplied with their opacity.
    Coverage8,
    /// Four half floats: light brighter than 1.
    Rgba16F,
    /// Depth. Shaders read it as sampler2DShadow: 1 where a point is lit.
    Shadow,
}

readonly record struct TextureSpec(int Width, int Height, TextureFormat Format = TextureFormat.Rgba8,
    bool MipMaps = false, bool Repeat = false, bool Hard = false);
