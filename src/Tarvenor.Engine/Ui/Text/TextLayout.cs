using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>The result of a text layout. All lengths are in pixels.</summary>
public sealed class TextLayout
{
    internal readonly List<TextCharacter> CharacterList = [];
    internal readonly List<TextLine> LineList = [];
    PlacedGlyph[] _glyphs = [];
    int _glyphCount;

    /// <summary>One entry for each UTF-16 code unit of the source text, including markup, and one for its end.</summary>
    public ReadOnlySpan<TextCharacter> Characters => CollectionsMarshal.AsSpan(CharacterList);
    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(LineList);
    /// <summary>The number of code units that fit into the box, including markup. The first line always counts as fitting.</summary>
    public int VisibleCount { get; internal set; }
    /// <summary>The width of the longest line without wrapping.</summary>
    public float PreferredWidth { get; internal set; }
    /// <summary>The height of all lines with the current wrapping.</summary>
    public float PreferredHeight { get; internal set; }
    /// <summary>The font size after the best fit.</summary>
    public float FontSize { get; internal set; }
    /// <summary>A word was longer than a whole line, so it goes on in the next one.</summary>
    public bool HasBrokenWord { get; internal set; }

    internal ReadOnlySpan<PlacedGlyph> Glyphs => _glyphs.AsSpan(0, _glyphCount);
    internal void ClearGlyphs() => _glyphCount = 0;
    /// <summary>The caller must set all fields.</summary>
    internal ref PlacedGlyph AddGlyph()
    {
        if (_glyphCount == _glyphs.Length) Array.Resize(ref _glyphs, Math.Max(16, _glyphCount * 2));
        return ref _glyphs[_glyphCount++];
    }
}
