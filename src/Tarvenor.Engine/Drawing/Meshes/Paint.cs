namespace Tarvenor.Engine;

/// The colour and the surface type of a face.
public readonly record struct Paint(Color Color, Surface Surface = Surface.Plain)
{
    public static Paint Hex(string text, Surface surface = Surface.Plain) => new(Color.Hex(text), surface);
    public static implicit operator Paint(Color color) => new(color);

    /// Blends the colour with that of another paint, and keeps the surface type.
    public Paint Mixed(Paint other, float share) => this with { Color = Color.Lerp(Color, other.Color, share) };
    /// Multiplies the brightness of the colour.
    public Paint Shaded(float light) => this with { Color = Color * light };

    internal Color32 Packed => Color with { A = (int)Surface / 4f };
}
