namespace Tarvenor.Engine;

/// <summary>The smallest unit of a text layout: a letter with its accents, an emoji, or a space.</summary>
struct TextPiece
{
    /// <summary>The range of its code units in the source text.</summary>
    public int Start, End;
    public Sign Sign;
    /// <summary>The index of its style.</summary>
    public int Style;
    /// <summary>In pixels, including the kerning to the next piece.</summary>
    public float Width;
    public bool IsBlank, EndsLine, MayBreakBehind;
}
