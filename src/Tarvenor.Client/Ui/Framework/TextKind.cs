namespace Tarvenor.Ui.Framework;

/// <summary>How a text looks. Screens name a kind, never a size.</summary>
/// <param name="Size">The font size.</param>
/// <param name="Line">The line height.</param>
/// <param name="Font">Name of the font.</param>
public sealed record TextKind(float Size, float Line, string Font, Color Color)
{
    /// <summary>The line height as a multiple of the font's own, which is how `Text` takes it.</summary>
    public float LineSpacing => Line / (Size * Engine.Font.LineHeight);

    public TextKind In(Color color) => this with { Color = color };
}
