namespace Tarvenor.Engine;

/// <summary>The colour and the surface type of a face.</summary>
public readonly record struct Paint(Color Color, Surface Surface = Surface.Plain)
{
    public static Paint Hex(string text, Surface surface = Surface.Plain) => new(Color.Hex(text), surface);
    public static implicit operator Paint(Color color) => new(color);

    /// <summary>Blends the colour with that of another paint, and keeps the surface type.</summary>
    public Paint Mixed(Paint other, float share) => this with { Color = Color.Lerp(Color, other.Color, share) };
    /// <summary>Multiplies the brightness of the colour.</summary>
    public Paint Shaded(float light) => this with { Color = Color * light };

    internal Color32 Packed => Color with { A = (int)Surface / 4f };
}
