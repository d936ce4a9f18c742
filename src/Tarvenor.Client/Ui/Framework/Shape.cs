using System.Globalization;

namespace Tarvenor.Ui.Framework;

/// A white shape that is drawn once by the content tool. Boxes of any size and colour are made of it, so it is cut into nine parts.
/// <param name="Radius">Of its corners.</param>
/// <param name="Line">Width of a border inside the box; 0 fills the box.</param>
/// <param name="Blur">How soft a shadow is; it reaches beyond the box.</param>
public readonly record struct Shape(float Radius, float Line = 0, float Blur = 0)
{
    /// Beyond that many times its blur nothing of a shadow is seen.
    const float BlurReach = 2.5f;
    /// Pixels to a unit: parts stay crisp in windows of twice the height, and wide shadows have nothing to keep crisp.
    const float Sharp = 2, Soft = 0.5f, SoftFrom = 8;

    public string Path => string.Create(CultureInfo.InvariantCulture, $"shapes/{(Blur > 0 ? "shadow" : Line > 0 ? "line" : "fill")}_{Radius}_{Line + Blur}");
    public float PixelsPerUnit => Blur >= SoftFrom ? Soft : Sharp;
    /// How far it reaches beyond the box.
    public float Spread => MathF.Ceiling(Blur * BlurReach / 2) * 2;
    /// What is not stretched at each edge.
    public float Border => Spread + MathF.Max(MathF.Ceiling(Radius), Spread);
}
