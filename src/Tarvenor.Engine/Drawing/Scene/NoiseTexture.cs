namespace Tarvenor.Engine;

/// <summary>A tileable texture with four different noises, one per channel. Shaders use it for waves, foam, clouds and grass.</summary>
static class NoiseTexture
{
    const int SIZE = 256, HILLS = 8;

    static readonly Lazy<Texture> s_texture = new(Make);

    public static Texture Value => s_texture.Value;

    static Texture Make()
    {
        var texture = new Texture(SIZE, SIZE) { Name = "noise", Wrap = TextureWrap.Repeat, MipMaps = true };
        for (int i = 0; i < texture.Pixels.Length; i++)
        {
            float x = i % SIZE * (float)HILLS / SIZE, y = i / SIZE * (float)HILLS / SIZE;
            texture.Pixels[i] = new Color(Channel(x, y, 0), Channel(x, y, 100), Channel(x, y, 200), Channel(x, y, 300));
        }
        return texture;
    }

    static float Channel(float x, float y, int seed) =>
        Maths.Clamp01((Repeating(x, y, 1, seed) * 0.7f + Repeating(x, y, 2, seed) * 0.3f - 0.5f) * 1.5f + 0.5f);

    /// <summary>Blends the end of the noise into its beginning.</summary>
    static float Repeating(float x, float y, int scale, int seed)
    {
        float u = x / HILLS, v = y / HILLS;
        float At(float px, float py) => Noise.At(px * scale + seed, py * scale + seed);
        return At(x, y) * (1 - u) * (1 - v) + At(x - HILLS, y) * u * (1 - v) + At(x, y - HILLS) * (1 - u) * v + At(x - HILLS, y - HILLS) * u * v;
    }
}
