namespace Tarvenor.Engine;

/// Words on the rectangle.
public class Text : Graphic, ILayoutElement
{
    static readonly TextLayout s_shared = new();

    /// Null after `Write`, until somebody asks for the value.
    [Authored] string? _value = "";
    [Authored] char[]? _written;
    [Authored] int _writtenLength;
    TextLayout? _layout;
    GlyphPage? _page;
    // Sizes that were asked for since the last change; −1: not yet.
    float _width = -1, _height = -1, _heightForWidth;
    bool _laidOut;

    public string Value
    {
        get => _value ??= new(Letters);
        set
        {
            bool isSame = Letters.SequenceEqual(value);
            _value = value ?? "";
            if (!isSame) Reshape();
        }
    }

    /// None: the default one.
    [field: Authored] public Font? Font { get => field.OrNone(); set => Reshape(ref field, value); }
    [field: Authored] public float FontSize { get; set => Reshape(ref field, value); } = 24;
    /// In parts of the font's own distance from line to line, which is 1.2 font sizes.
    [field: Authored] public float LineSpacing { get; set => Reshape(ref field, value); } = 1;
    [field: Authored] public Align Align { get; set => Reshape(ref field, value); }
    [field: Authored] public bool Wrap { get; set => Reshape(ref field, value); } = true;
    [field: Authored] public TextOverflow Overflow { get; set => Reshape(ref field, value); }
    /// Reads markup. Off for everything that players write.
    [field: Authored] public bool RichText { get; set => Reshape(ref field, value); }
    /// Takes the largest whole font size from MinSize to MaxSize with which the text fits.
    [field: Authored] public bool BestFit { get; set => Reshape(ref field, value); }
    [field: Authored] public float MinSize { get; set => Reshape(ref field, value); } = 10;
    [field: Authored] public float MaxSize { get; set => Reshape(ref field, value); } = 40;
    /// How many units a line around the letters is wide, which keeps them readable on pictures.
    [field: Authored] public float Outline { get; set => Change(ref field, value); }
    [field: Authored] public Color OutlineColor { get; set => Change(ref field, value); } = Color.Black;

    public override Texture? MainTexture => _page;

    /// Where everything stands, in the rectangle as it is now.
    public TextLayout Layout
    {
        get
        {
            if (_laidOut) return _layout!;
            Texts.Measure(Letters, Settings(Area.Size), _layout ??= new());
            _laidOut = true;
            return _layout;
        }
    }

    /// Without wrapping.
    public virtual float PreferredWidth
    {
        get
        {
            if (_width < 0) _width = Measured(TextSettings.Unlimited).PreferredWidth / PixelsPerUnit;
            return _width;
        }
    }

    /// In the width that the rectangle has.
    public virtual float PreferredHeight
    {
        get
        {
            float width = Area.Width;
            if (_height >= 0 && _heightForWidth == width) return _height;
            _heightForWidth = width;
            return _height = Measured(new(width, float.PositiveInfinity)).PreferredHeight / PixelsPerUnit;
        }
    }

    /// Sets the value without making a string, for a label that changes all the time.
    public void Write(ReadOnlySpan<char> letters)
    {
        if (Letters.SequenceEqual(letters)) return;
        if (_written == null || _written.Length < letters.Length) _written = new char[2 * letters.Length];
        letters.CopyTo(_written);
        _writtenLength = letters.Length;
        _value = null;
        Reshape();
    }

    /// Those of this label in a box of the given size.
    public TextSettings Settings(Vector2 extents) => new()
    {
        Font = Font ?? Font.Default,
        FontSize = FontSize,
        LineSpacing = LineSpacing,
        Align = Align,
        Wrap = Wrap,
        Overflow = Overflow,
        RichText = RichText,
        BestFit = BestFit,
        MinSize = MinSize,
        MaxSize = MaxSize,
        Extents = extents,
        Pivot = OwnRect.Pivot,
        PixelsPerUnit = PixelsPerUnit,
    };

    protected override void Build(VertexBuilder v)
    {
        _laidOut = false;                       // the rectangle may have another size
        var layout = _layout != null ? Layout : Measured(Area.Size);
        if (!TryDraw(v, layout, GlyphPage.Current)) TryDraw(v, layout, GlyphPage.Next());
    }

    internal override void ScaleChanged()
    {
        Forget();
        base.ScaleChanged();
    }

    internal override bool StandsOnPixels => true;
    internal override void Freed() => Use(null);

    ReadOnlySpan<char> Letters => _value ?? (ReadOnlySpan<char>)_written.AsSpan(0, _writtenLength);

    /// A window may have no height for a moment.
    float PixelsPerUnit => Canvas?.PixelsPerUnit is > 0 and var scale ? scale : 1;

    TextLayout Measured(Vector2 extents)
    {
        Texts.Measure(Letters, Settings(extents), s_shared);
        return s_shared;
    }

    bool TryDraw(VertexBuilder v, TextLayout layout, GlyphPage page)
    {
        v.FastClear();
        Use(page);
        float scale = PixelsPerUnit;
        var mesh = new TextMesh(v, page, Origin * scale, scale);
        return (Outline <= 0 || mesh.TryAdd(layout, OutlineColor with { A = OutlineColor.A * Color.A }, Outline * scale)) && mesh.TryAdd(layout, Color);
    }

    /// The pivot in units, from a point that lies on a whole pixel: the window's lower left corner, or the pivot of an inner canvas.
    /// That one does so whenever it rests, also if it is still growing while the text is built.
    Vector2 Origin
    {
        get
        {
            if (Canvas is not { } canvas || canvas.Outermost.Mode != CanvasMode.Screen) return Vector2.Zero;
            var place = canvas.Transform == Transform ? Vector3.Zero : Transform.Placement.Translation;
            return new Vector2(place.X, place.Y) + (canvas == canvas.Outermost ? canvas.Size / 2 : Vector2.Zero);
        }
    }

    void Use(GlyphPage? page)
    {
        if (_page == page) return;
        page?.Enter();
        _page?.Leave();
        _page = page;
    }

    void Reshape<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Reshape();
    }

    void Reshape()
    {
        Forget();
        MarkLayoutDirty();
        MarkMeshDirty();
    }

    void Forget()
    {
        _width = _height = -1;
        _laidOut = false;
    }
}
