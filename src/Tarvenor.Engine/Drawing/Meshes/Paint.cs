namespace Tarvenor.Engine;

/// The colour of a face and what it is made of.
public readonly record struct Paint(Color Color, Surface Surface = Surface.Plain)
{
    public static Paint Hex(string text, Surface surface = Surface.Plain) => new(Color.Hex(text), surface);
    public static implicit operator Paint(Color color) => new(color);

    /// Towards another colour; the material stays.
    public Paint Mixed(Paint other, float share) => this with { Color = Color.Lerp(Color, other.Color, share) };
    /// Darker below 1, brighter above.
    public Paint Shaded(float light) => this with { Color = Color * light };

    internal Color32 Packed => Color with { A = (int)Surface / 4f };
}
