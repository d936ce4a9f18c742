using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// The result of a text layout. All lengths are in pixels.
public sealed class TextLayout
{
    internal readonly List<TextCharacter> CharacterList = [];
    internal readonly List<TextLine> LineList = [];
    PlacedGlyph[] _glyphs = [];
    int _glyphCount;

    /// One entry for each UTF-16 code unit of the source text, including markup, and one for its end.
    public ReadOnlySpan<TextCharacter> Characters => CollectionsMarshal.AsSpan(CharacterList);
    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(LineList);
    /// The number of code units that fit into the box, including markup. The first line always counts as fitting.
    public int VisibleCount { get; internal set; }
    /// The width of the longest line without wrapping.
    public float PreferredWidth { get; internal set; }
    /// The height of all lines with the current wrapping.
    public float PreferredHeight { get; internal set; }
    /// The font size after the best fit.
    public float FontSize { get; internal set; }
    /// A word was longer than a whole line, so it goes on in the next one.
    public bool HasBrokenWord { get; internal set; }

    internal ReadOnlySpan<PlacedGlyph> Glyphs => _glyphs.AsSpan(0, _glyphCount);
    internal void ClearGlyphs() => _glyphCount = 0;
    /// The caller must set all fields.
    internal ref PlacedGlyph AddGlyph()
    {
        if (_glyphCount == _glyphs.Length) Array.Resize(ref _glyphs, Math.Max(16, _glyphCount * 2));
        return ref _glyphs[_glyphCount++];
    }
}
