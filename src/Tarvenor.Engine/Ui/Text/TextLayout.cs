using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// A text with a place for each of its letters. All numbers are pixels.
public sealed class TextLayout
{
    internal readonly List<TextCharacter> CharacterList = [];
    internal readonly List<TextLine> LineList = [];
    PlacedGlyph[] _glyphs = [];
    int _glyphCount;

    /// One for each UTF-16 unit of the source text, markup included, and one for its end.
    public ReadOnlySpan<TextCharacter> Characters => CollectionsMarshal.AsSpan(CharacterList);
    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(LineList);
    /// How many units of the source text fit the box, markup included. A first line counts as fitting, however low the box is.
    public int VisibleCount { get; internal set; }
    /// Of the longest line, if no line is wrapped.
    public float PreferredWidth { get; internal set; }
    /// Of all lines, wrapped as they are.
    public float PreferredHeight { get; internal set; }
    /// After the best fit was found.
    public float FontSize { get; internal set; }

    internal ReadOnlySpan<PlacedGlyph> Glyphs => _glyphs.AsSpan(0, _glyphCount);
    internal void ClearGlyphs() => _glyphCount = 0;
    /// To be filled by the caller, all of it.
    internal ref PlacedGlyph AddGlyph()
    {
        if (_glyphCount == _glyphs.Length) Array.Resize(ref _glyphs, Math.Max(16, _glyphCount * 2));
        return ref _glyphs[_glyphCount++];
    }
}
