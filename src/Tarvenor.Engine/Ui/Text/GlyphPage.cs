namespace Tarvenor.Engine;

/// A texture that is filled with glyphs as texts need them. A text finds all of its glyphs on one page; when the current one is full, it takes
/// the next, and the old page lives as long as others use it. Pictures are painted when the graphics card asks for the page: without one there
/// are only their places.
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

    /// False if the page is full.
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

    /// Brings what is new to the card, glyph by glyph; to another card, everything.
    internal override IGpuTexture OnCard()
    {
        if (_card?.Maker != Host.Gpu)
        {
            _card = Host.Gpu.CreateTexture(new(SIDE, SIDE));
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
