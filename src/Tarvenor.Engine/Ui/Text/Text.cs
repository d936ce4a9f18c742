namespace Tarvenor.Engine;

/// <summary>A text label.</summary>
public class Text : Graphic, ILayoutElement
{
    static readonly TextLayout s_shared = new();

    /// <summary>Null after `Write`, until the value is read.</summary>
    [Authored] string? _value = "";
    [Authored] char[]? _written;
    [Authored] int _writtenLength;
    TextLayout? _layout;
    GlyphPage? _page;
    // Cached sizes; −1 if they have not been calculated since the last change.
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

    /// <summary>Null for the default font.</summary>
    [field: Authored] public Font? Font { get => field.OrNone(); set => Reshape(ref field, value); }
    [field: Authored] public float FontSize { get; set => Reshape(ref field, value); } = 24;
    /// <summary>A factor for the font's line height, which is 1.2 times the font size.</summary>
    [field: Authored] public float LineSpacing { get; set => Reshape(ref field, value); } = 1;
    [field: Authored] public Align Align { get; set => Reshape(ref field, value); }
    [field: Authored] public bool Wrap { get; set => Reshape(ref field, value); } = true;
    [field: Authored] public TextOverflow Overflow { get; set => Reshape(ref field, value); }
    /// <summary>Interprets markup. Must be disabled for texts from players.</summary>
    [field: Authored] public bool RichText { get; set => Reshape(ref field, value); }
    /// <summary>Selects the largest integer font size between `MinSize` and `MaxSize` at which the text fits.</summary>
    [field: Authored] public bool BestFit { get; set => Reshape(ref field, value); }
    [field: Authored] public float MinSize { get; set => Reshape(ref field, value); } = 10;
    [field: Authored] public float MaxSize { get; set => Reshape(ref field, value); } = 40;
    /// <summary>The width of the outline in units, which keeps texts readable on pictures.</summary>
    [field: Authored] public float Outline { get; set => Change(ref field, value); }
    [field: Authored] public Color OutlineColor { get; set => Change(ref field, value); } = Color.Black;

    public override Texture? MainTexture => _page;

    /// <summary>The positions of all characters for the current rectangle.</summary>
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

    /// <summary>The width without line breaks.</summary>
    public virtual float PreferredWidth
    {
        get
        {
            if (_width < 0) _width = Measured(TextSettings.Unlimited).PreferredWidth / PixelsPerUnit;
            return _width;
        }
    }

    /// <summary>The height for the current width.</summary>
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

    /// <summary>Sets the value without allocating a string, for labels that change often.</summary>
    public void Write(ReadOnlySpan<char> letters)
    {
        if (Letters.SequenceEqual(letters)) return;
        if (_written == null || _written.Length < letters.Length) _written = new char[2 * letters.Length];
        letters.CopyTo(_written);
        _writtenLength = letters.Length;
        _value = null;
        Reshape();
    }

    /// <summary>Returns the settings of this label for a box of the given size.</summary>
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
        _laidOut = false;                       // the size of the rectangle may have changed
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

    /// <summary>The window's height can be 0 temporarily.</summary>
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

    /// <summary>The position of the pivot in units, relative to a point on a whole pixel: the window's lower left corner, or the pivot of a nested canvas.
    /// A nested canvas is aligned to pixels when it is not animated, so this also applies if the text is built during an animation.</summary>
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
