using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;
using Shaper = HarfBuzzSharp.Font;

namespace Tarvenor.Engine;

/// One font file, opened when something is first asked of it. All lengths are parts of the font size, y grows upwards.
sealed unsafe partial class FontFace(string file)
{
    const int LATIN = 0x180;

    static int s_count;

    // Each letter keeps a width of its own, so that a cursor can stand between any two.
    static readonly Feature[] s_features = [Feature.Parse("-liga"), Feature.Parse("-clig"), Feature.Parse("-calt")];
    static readonly Buffer s_buffer = new();

    /// For two Latin letters, by the first and then by the second; not a number: not asked yet.
    readonly float[]?[] _kerning = new float[]?[LATIN];
    readonly Dictionary<(int, int), float> _otherKerning = [];
    /// The file. It stays where it is, because the shaper reads it there.
    byte[] _data = [];
    Shaper? _font;
    SKTypeface? _typeface;
    float _unit, _capHeight;
    bool _hasPictures;

    public int Number { get; } = ++s_count;
    /// Its glyphs are pictures in colours of their own.
    public bool HasPictures => Font != null && _hasPictures;
    /// How high capitals and digits stand.
    public float CapHeight => Font != null ? _capHeight : 0;
    /// For drawing.
    public SKTypeface Typeface => _typeface ??= Font != null ? SKTypeface.FromData(SKData.Create(Address, _data.Length)) : SKTypeface.Default;

    nint Address => Marshal.UnsafeAddrOfPinnedArrayElement(_data, 0);
    Shaper Font => _font ?? Open();

    /// 0 if the font has no such letter.
    public int Glyph(int rune) => Font.TryGetNominalGlyph(rune, out uint glyph) ? (int)glyph : 0;

    public float Width(int glyph) => Font.GetHorizontalGlyphAdvance((uint)glyph) * _unit;

    /// What two letters move together, or apart, when one follows the other.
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

    /// The glyphs of letters that belong together, such as a base and its accents, or an emoji of several parts. False if one is missing.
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

    /// The rectangle that holds all ink of a glyph. Nothing for a blank.
    public Rect Ink(int glyph)
    {
        if (!Font.TryGetGlyphExtents((uint)glyph, out var box)) return default;
        return new Rect(box.XBearing * _unit, (box.YBearing + box.Height) * _unit, box.Width * _unit, -box.Height * _unit);
    }

    /// The PNG file that is the glyph, in a font of pictures.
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

    // The library has these, but its .NET classes do not.
    [LibraryImport("libHarfBuzzSharp", EntryPoint = "hb_ot_color_glyph_reference_png")]
    private static partial nint ReferencePng(nint font, uint glyph);
    [LibraryImport("libHarfBuzzSharp", EntryPoint = "hb_blob_get_data")]
    private static partial byte* BlobData(nint blob, out uint length);
    [LibraryImport("libHarfBuzzSharp", EntryPoint = "hb_blob_destroy")]
    private static partial void DestroyBlob(nint blob);
}
