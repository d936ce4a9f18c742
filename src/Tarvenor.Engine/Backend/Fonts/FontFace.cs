using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;
using Shaper = HarfBuzzSharp.Font;

namespace Tarvenor.Engine;

/// <summary>A font file, which is opened on first use. All lengths are fractions of the font size, and y grows upwards.</summary>
sealed unsafe partial class FontFace(string file)
{
    const int LATIN = 0x180;

    static int s_count;

    // Ligatures are disabled, so that the text cursor can be placed between any two letters.
    static readonly Feature[] s_features = [Feature.Parse("-liga"), Feature.Parse("-clig"), Feature.Parse("-calt")];
    static readonly Buffer s_buffer = new();

    /// <summary>The kerning of two Latin letters, indexed by the first and then the second one. NaN means that it is not loaded yet.</summary>
    readonly float[]?[] _kerning = new float[]?[LATIN];
    readonly Dictionary<(int, int), float> _otherKerning = [];
    /// <summary>The content of the file. It is pinned, because the text shaper reads it from this address.</summary>
    byte[] _data = [];
    Shaper? _font;
    SKTypeface? _typeface;
    float _unit, _capHeight;
    bool _hasPictures;

    public int Number { get; } = ++s_count;
    /// <summary>True for fonts whose glyphs are coloured pictures.</summary>
    public bool HasPictures => Font != null && _hasPictures;
    /// <summary>The height of capitals and digits.</summary>
    public float CapHeight => Font != null ? _capHeight : 0;
    /// <summary>The same font for drawing.</summary>
    public SKTypeface Typeface => _typeface ??= Font != null ? SKTypeface.FromData(SKData.Create(Address, _data.Length)) : SKTypeface.Default;

    nint Address => Marshal.UnsafeAddrOfPinnedArrayElement(_data, 0);
    Shaper Font => _font ?? Open();

    /// <summary>Returns 0 if the font has no glyph for the character.</summary>
    public int Glyph(int rune) => Font.TryGetNominalGlyph(rune, out uint glyph) ? (int)glyph : 0;

    public float Width(int glyph) => Font.GetHorizontalGlyphAdvance((uint)glyph) * _unit;

    /// <summary>Returns the change of the distance between two letters.</summary>
    public float Kerning(int left, int right)
    {
        if (left < LATIN && right < LATIN)
        {
            ref float near = ref (_kerning[left] ??= Unasked())[right];
            return float.IsNaN(near) ? near = FindKerning(left, right) : near;
        }
        if (_otherKerning.TryGetValue((left, right), out float kerning)) return kerning;
        return _otherKerning[(left, right)] = FindKerning(left, right);
    }

    /// <summary>Returns the glyphs of a grapheme cluster, such as a letter with accents or an emoji of several parts.
    /// Returns false if a glyph is missing.</summary>
    public bool TryShape(ReadOnlySpan<char> letters, out GlyphPart[] parts, out float width)
    {
        s_buffer.ClearContents();
        s_buffer.AddUtf16(letters);
        Shape();
        var glyphs = s_buffer.GetGlyphInfoSpan();
        var places = s_buffer.GetGlyphPositionSpan();
        parts = new GlyphPart[glyphs.Length];
        width = 0;
        for (int i = 0; i < glyphs.Length; i++)
        {
            if (glyphs[i].Codepoint == 0) return false;
            parts[i] = new((int)glyphs[i].Codepoint, new Vector2(places[i].XOffset, places[i].YOffset) * _unit + new Vector2(width, 0));
            width += places[i].XAdvance * _unit;
        }
        return true;
    }

    /// <summary>Returns the bounding box of a glyph, which is empty for spaces.</summary>
    public Rect Ink(int glyph)
    {
        if (!Font.TryGetGlyphExtents((uint)glyph, out var box)) return default;
        return new Rect(box.XBearing * _unit, (box.YBearing + box.Height) * _unit, box.Width * _unit, -box.Height * _unit);
    }

    /// <summary>Returns the PNG file of a glyph in a font of pictures.</summary>
    public SKData PictureOf(int glyph)
    {
        nint blob = ReferencePng(Font.Handle, (uint)glyph);
        byte* first = BlobData(blob, out uint length);
        var picture = SKData.CreateCopy((nint)first, (int)length);
        DestroyBlob(blob);
        return picture;
    }

    float FindKerning(int left, int right)
    {
        s_buffer.ClearContents();
        s_buffer.AddUtf32([left, right]);
        Shape();
        float kerning = 0;
        foreach (var place in s_buffer.GetGlyphPositionSpan()) kerning += place.XAdvance * _unit;
        foreach (var glyph in s_buffer.GetGlyphInfoSpan()) kerning -= Width((int)glyph.Codepoint);
        return kerning;
    }

    static float[] Unasked()
    {
        float[] values = new float[LATIN];
        Array.Fill(values, float.NaN);
        return values;
    }

    void Shape()
    {
        s_buffer.GuessSegmentProperties();
        Font.Shape(s_buffer, s_features);
    }

    Shaper Open()
    {
        using var stream = System.IO.File.OpenRead(file);
        _data = GC.AllocateUninitializedArray<byte>((int)stream.Length, pinned: true);
        stream.ReadExactly(_data);
        using var blob = new Blob(Address, _data.Length, MemoryMode.ReadOnly);
        using var face = new Face(blob, 0);
        _font = new(face);
        _unit = 1f / face.UnitsPerEm;
        _hasPictures = face.HasColorPng;
        _capHeight = Ink(Glyph('H')).Height;
        return _font;
    }

    // Functions of the native library without a .NET binding.
    [LibraryImport("libHarfBuzzSharp", EntryPoint = "hb_ot_color_glyph_reference_png")]
    private static partial nint ReferencePng(nint font, uint glyph);
    [LibraryImport("libHarfBuzzSharp", EntryPoint = "hb_blob_get_data")]
    private static partial byte* BlobData(nint blob, out uint length);
    [LibraryImport("libHarfBuzzSharp", EntryPoint = "hb_blob_destroy")]
    private static partial void DestroyBlob(nint blob);
}
