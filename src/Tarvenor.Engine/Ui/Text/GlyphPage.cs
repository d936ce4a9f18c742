namespace Tarvenor.Engine;

/// <summary>A texture atlas for glyphs, which is filled on demand. All glyphs of a text are on one page. When the current page is full, the text uses
/// the next one, and the old page exists as long as other texts use it. Glyphs are rendered when the GPU requests the page, so without a GPU
/// there are only their positions.</summary>
sealed class GlyphPage() : Texture(SIDE, SIDE)
{
    public const int SIDE = 2048;

    static GlyphPage? s_current;

    readonly Dictionary<ulong, GlyphPlace> _places = [];
    readonly List<(GlyphLook Look, GlyphPlace Place)> _drawn = [];
    readonly Shelves _shelves = new(SIDE, SIDE);
    IGpuTexture? _card;
    int _painted, _users;

    static GlyphPage() => Statics.OnReset(static () => s_current = null);

    public static GlyphPage Current => s_current.OrNone() ?? Next();
    public static GlyphPage Next() => s_current = new() { Name = "glyphs" };

    /// <summary>Returns false if the page is full.</summary>
    public bool TryPlace(in GlyphLook look, out GlyphPlace place)
    {
        if (_places.TryGetValue(look.Key, out place)) return true;
        var area = look.Area;
        if (!_shelves.TryTake(area.Width, area.Height, out int x, out int y)) return false;
        _places[look.Key] = place = new(new(x, y, area.Width, area.Height), area);
        if (area.Width > 0) _drawn.Add((look, place));
        return true;
    }

    public void Enter() => _users++;
    public void Leave()
    {
        if (--_users == 0 && this != s_current) Life.Destroy(this);
    }

    /// <summary>Uploads new glyphs, or all of them for a new GPU context.</summary>
    internal override IGpuTexture OnCard()
    {
        if (_card?.Maker != Host.Gpu)
        {
            _card = Host.Gpu.CreateTexture(new(SIDE, SIDE));
            // A new texture can hold anything, and the edge of a scaled glyph also shows a little of what lies beside it.
            _card.Upload(new(0, 0, SIDE, SIDE), new byte[SIDE * SIDE * 4]);
            _painted = 0;
        }
        for (; _painted < _drawn.Count; _painted++)
        {
            var (look, place) = _drawn[_painted];
            _card.Upload(place.OnPage, GlyphPainter.Paint(look, place.Area));
        }
        return _card;
    }

    internal override void Freed() => CardThing.Free(ref _card);
}
