using SkiaSharp;
using Tarvenor.Content.Commands;

namespace Tarvenor.Content.Particles;

/// <summary>Draws the textures of particles, such as smoke, sparks, flames and chains. They are white and tinted by the game.</summary>
public sealed class ParticlesCommand : Command
{
    const int Side = 64;

    public override string Name => "particles";
    public override string Does => "smoke, sparks and flames";
    public override IReadOnlyList<string> Sources => [];

    public override void Run(Workshop workshop)
    {
        var to = workshop.Bundle(ContentLayout.BuiltIn);
        foreach (var (name, opacity) in (ReadOnlySpan<(string, Func<float, float, float>)>)[("glow", Glow), ("puff", Puff), ("spark", Spark), ("flame", Flame),
            ("link", Link), ("hit", Hit)])
            to.Add($"particles/{name}", AssetType.Texture, $"{name}.png", Draw(opacity));
    }

    /// <param name="opacity">Called with coordinates from −1 to 1; y points upwards.</param>
    static byte[] Draw(Func<float, float, float> opacity)
    {
        using var picture = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (int y = 0; y < Side; y++)
            for (int x = 0; x < Side; x++)
                picture.SetPixel(x, y, SKColors.White.WithAlpha((byte)(255 * Maths.Clamp01(opacity((x + 0.5f) * 2 / Side - 1, 1 - (y + 0.5f) * 2 / Side)))));
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    static float Fall(float distance) => MathF.Pow(Maths.Clamp01(1 - distance), 2);

    static float Glow(float x, float y) => Fall(MathF.Sqrt(x * x + y * y));

    /// <summary>Round with an irregular edge.</summary>
    static float Puff(float x, float y)
    {
        float out_ = MathF.Sqrt(x * x + y * y), uneven = Noise.At(x * 2.2f + 7, y * 2.2f + 3) * 0.5f + Noise.At(x * 5 + 1, y * 5 + 9) * 0.25f;
        return Maths.Clamp01((1.05f - out_ - uneven * 0.45f) * 3.2f) * Maths.Clamp01((1 - out_) * 5);
    }

    /// <summary>A bright centre with four rays.</summary>
    static float Spark(float x, float y)
    {
        float ray = Fall(MathF.Abs(x)) * Fall(MathF.Abs(y) * 9) + Fall(MathF.Abs(y)) * Fall(MathF.Abs(x) * 9);
        return ray + 1.4f * Fall(MathF.Sqrt(x * x + y * y) * 2.2f);
    }

    /// <summary>A star with four sharp points.</summary>
    static float Hit(float x, float y) => (0.97f - MathF.Sqrt(MathF.Abs(x)) - MathF.Sqrt(MathF.Abs(y))) * 14;

    /// <summary>A link of a horizontal chain.</summary>
    static float Link(float x, float y)
    {
        float rim = MathF.Sqrt(x * x * 0.9f + y * y * 2.4f);
        return Maths.Clamp01((0.17f - MathF.Abs(rim - 0.8f)) * 9);
    }

    /// <summary>A drop with the round end at the bottom.</summary>
    static float Flame(float x, float y)
    {
        float up = (y + 1) / 2, width = 0.62f * MathF.Sqrt(Maths.Clamp01(up * 3.2f)) * MathF.Pow(Maths.Clamp01(1 - up), 0.8f) * 1.5f;
        return Maths.Clamp01((width - MathF.Abs(x)) * 5) * Maths.Clamp01(up * 8);
    }
}
