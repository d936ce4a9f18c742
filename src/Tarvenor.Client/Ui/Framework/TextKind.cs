namespace Tarvenor.Ui.Framework;

/// How a text looks. Screens name a kind, never a size.
/// <param name="Size">Of the font.</param>
/// <param name="Line">From one line to the next.</param>
/// <param name="Font">Name of the font.</param>
public sealed record TextKind(float Size, float Line, string Font, Color Color)
{
    /// As a text counts it: in heights of the font's own line.
    public float LineSpacing => Line / (Size * Engine.Font.LineHeight);

    public TextKind In(Color color) => this with { Color = color };
}
