using System.Globalization;

namespace Tarvenor.Ui.Framework;

/// <summary>A white nine-slice sprite that the content tool draws once. Boxes of any size and colour are made from it.</summary>
/// <param name="Radius">The corner radius.</param>
/// <param name="Line">Width of a border inside the box; 0 fills the box.</param>
/// <param name="Blur">The blur radius of a shadow, which extends beyond the box.</param>
public readonly record struct Shape(float Radius, float Line = 0, float Blur = 0)
{
    /// <summary>A shadow is invisible beyond this multiple of its blur.</summary>
    const float BlurReach = 2.5f;
    /// <summary>Pixels per unit: shapes stay sharp in a window of twice the height, while wide shadows need few pixels.</summary>
    const float Sharp = 2, Soft = 0.5f, SoftFrom = 8;

    public string Path => string.Create(CultureInfo.InvariantCulture, $"shapes/{(Blur > 0 ? "shadow" : Line > 0 ? "line" : "fill")}_{Radius}_{Line + Blur}");
    public float PixelsPerUnit => Blur >= SoftFrom ? Soft : Sharp;
    /// <summary>How far the shape extends beyond the box.</summary>
    public float Spread => MathF.Ceiling(Blur * BlurReach / 2) * 2;
    /// <summary>The nine-slice border.</summary>
    public float Border => Spread + MathF.Max(MathF.Ceiling(Radius), Spread);
}
