namespace Tarvenor.Engine;

/// <summary>Draws all graphics below it, down to the next canvas. Objects that move or are hidden as a whole should have a canvas of their own, because its
/// meshes are then not rebuilt.
/// For rendering: `Canvases.Roots` are sorted from back to front. Each root has its `Draws`, and each draw's canvas has a `Mesh` with vertices and the ranges
/// that have changed since the last upload (clear them after it), and a `Placement` relative to the outermost canvas.</summary>
public sealed class Canvas : Component
{
    /// <summary>The height of the window in world units, whatever its size.</summary>
    public const float WorldHeight = 1080;

    static readonly VertexBuilder s_plain = new(plain: true), s_full = new();

    readonly CanvasOrder _order;
    readonly DrawOrder _drawOrder;
    readonly List<CanvasDraw> _draws = [];
    List<Graphic> _dirty = [], _building = [];
    Surroundings _around = new(null, 0, 1);
    bool _orderChanged, _drawsChanged;
    float _scale = 1;

    public Canvas()
    {
        _order = new(this);
        _drawOrder = new(this);
    }

    [field: Authored] public CanvasMode Mode { get; set => Resort(ref field, value); }
    /// <summary>The camera that renders a world canvas. If it is null, all cameras that render its layer do.</summary>
    [field: Authored] public Camera? Camera { get => field.OrNone(); set; }
    /// <summary>Sorts the canvas independently of its siblings, and ignores the masks above it.</summary>
    [field: Authored] public bool OverrideSorting { get; set => Resort(ref field, value); }
    [field: Authored] public int SortingOrder { get; set => Resort(ref field, value); }
    [field: Authored] public string SortingLayer { get; set => Resort(ref field, value); } = "";

    /// <summary>The vertex data for shaders in addition to position, colour and the first texture coordinates.</summary>
    [field: Authored]
    public VertexChannels ExtraChannels
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value == VertexChannels.None || Mesh.HasExtras) return;
            Mesh.AddExtras();
            foreach (var graphic in _order.Graphics) graphic.MarkMeshDirty();
        }
    }

    /// <summary>Window pixels per unit of this canvas.</summary>
    public float ScaleFactor => Outermost._scale;
    /// <summary>In units.</summary>
    public Vector2 Size => Outermost.SceneObject.Rect?.Size ?? Vector2.Zero;
    /// <summary>The resolution at which texts are rendered.</summary>
    [field: Authored] public float PixelsPerUnit { get => Outermost.Mode == CanvasMode.Screen ? ScaleFactor : field; set; } = 1;

    public Canvas Outermost
    {
        get
        {
            var canvas = this;
            while (Above(canvas.Transform.Parent) is { } next) canvas = next;
            return canvas;
        }
    }

    internal CanvasMesh Mesh { get; } = new();
    /// <summary>For a root canvas, the sorted draws of it and its nested canvases.</summary>
    internal List<CanvasDraw> Draws { get; } = [];
    /// <summary>The camera for hit tests. By default, it is the one that renders the canvas.</summary>
    internal Camera? PointerCamera { get => field.OrNone() ?? (Outermost.Mode == CanvasMode.World ? Outermost.Camera ?? Camera.Main : null); set; }
    /// <summary>The transformation from this canvas to the outermost one.</summary>
    internal Matrix4x4 Placement
    {
        get
        {
            var placement = Matrix4x4.Identity;
            for (Canvas canvas = this; Above(canvas.Transform.Parent) is { } outer; canvas = outer) placement *= canvas.Transform.Placement;
            return placement;
        }
    }
    /// <summary>The transformation for rendering. Without rotation and scale, it is rounded to whole pixels, so that
    /// texts stay sharp during movements.</summary>
    internal Matrix4x4 DrawnPlacement
    {
        get
        {
            var placement = Placement;
            var outermost = Outermost;
            if (outermost == this || outermost.Mode != CanvasMode.Screen) return placement;
            var turned = placement with { M41 = 0, M42 = 0, M43 = 0 };
            if (!turned.IsIdentity) return placement;
            // pixels are relative to the window's corner, units to its centre
            float scale = outermost._scale;
            var corner = outermost.Size / 2;
            placement.M41 = MathF.Round((placement.M41 + corner.X) * scale) / scale - corner.X;
            placement.M42 = MathF.Round((placement.M42 + corner.Y) * scale) / scale - corner.Y;
            return placement;
        }
    }
    internal List<Graphic> Graphics => _order.Graphics;
    internal List<CanvasOrder.Mark> Marks => _order.Marks;
    internal List<Renderer> Things => _order.Things;
    /// <summary>The draws of this canvas alone. A nested canvas is represented by a single entry.</summary>
    internal List<CanvasDraw> OwnDraws => _draws;

    /// <summary>Returns the nearest canvas on the object or above it.</summary>
    internal static Canvas? Above(Transform? t)
    {
        for (; t != null; t = t.Parent)
            if (t.IsFrame && t.SceneObject.Get<Canvas>() is { } canvas) return canvas;
        return null;
    }

    /// <summary>Called when an object below a canvas was added, removed or reordered.</summary>
    internal static void OrderChanged(Transform t)
    {
        Canvases.RootsChanged = true;
        if (Above(t) is { } canvas) canvas._orderChanged = true;
        if (t.IsFrame && Above(t.Parent) is { } outer) outer._orderChanged = true;     // nested canvases are part of the order of the outer one
    }

    /// <summary>Sets the size before any component below wakes, so that it finds its final size.</summary>
    protected override void OnAuthored() => FitToScreen();
    protected override void OnParentChanged() => FitToScreen();

    internal static void RefreshAll() => Canvases.Refresh();

    internal override void Attach()
    {
        FitToScreen();
        if (ExtraChannels != VertexChannels.None) Mesh.AddExtras();
        _order.Forget();
        _orderChanged = true;
        Canvases.Enter(this);
        OrderChanged(Transform.Parent ?? Transform);
    }

    internal override void Detach()
    {
        Canvases.All.Remove(this);
        OrderChanged(Transform.Parent ?? Transform);
    }

    internal override void Freed()
    {
        Mesh.Free();
        _order.Clear();
        _dirty.Clear();
    }

    /// <summary>Resizes an outermost screen canvas to the window.</summary>
    internal void FitToScreen()
    {
        if (Mode != CanvasMode.Screen || SceneObject.Rect is not { } rect || Above(Transform.Parent) != null) return;
        // In a narrower window than the screens are made for, everything becomes smaller instead of overlapping.
        float narrowness = Math.Max(1, WindowSize.NarrowestAspect * Screen.Height / Screen.Width);
        float height = Get<CanvasScaler>() is { Enabled: true } scaler ? scaler.ReferenceResolution.Y * narrowness : Screen.Height;
        var middle = new Vector2(0.5f);
        rect.Hang(middle, middle, middle, Vector2.Zero, new(height * Screen.Width / Screen.Height, height));
        rect.LocalScale = new(WorldHeight / height);
        if (_scale == Screen.Height / height) return;
        _scale = Screen.Height / height;
        var graphics = new List<Graphic>();
        GetAllInChildren(graphics, inactive: true);
        foreach (var graphic in graphics) graphic.ScaleChanged();
    }

    /// <summary>Updates the order, meshes and draws of this canvas and of the nested ones.</summary>
    internal void Refresh()
    {
        if (_orderChanged) _order.Find(_around);
        _drawsChanged |= _orderChanged;
        _orderChanged = false;
        BuildDirty();
        if (_drawsChanged)
        {
            _drawOrder.Find(_order);
            Mesh.Pack(_drawOrder.Graphics);
            CanvasDraws.Find(this, _drawOrder.Graphics, _order.Marks, _draws);
            if (_order.Things.Count > 0) _draws.Add(new(this, 0, 0, null!, null!, null, 0, MaskStep.None));
            Canvases.DrawsChanged = true;
            _drawsChanged = false;
        }
        foreach (var mark in _order.Marks) mark.Nested?.Refresh();
    }

    /// <summary>Schedules a graphic to be rebuilt or moved.</summary>
    internal void Queue(Graphic graphic) => _dirty.Add(graphic);
    internal void Fade(Graphic graphic) => Mesh.WriteAlpha(graphic.Range, graphic.Alpha);
    internal void Surround(in Surroundings around)
    {
        if (_around == around) return;
        _around = around;
        _orderChanged = true;
    }
    internal void FadeTo(float above) => _around = _around with { Alpha = above };

    /// <summary>Adds a graphic to this canvas, or updates its masks and alpha.</summary>
    internal void Take(Graphic graphic, in Surroundings around, bool isNew)
    {
        if (graphic.Home != this) graphic.Home?.Release(graphic);
        graphic.Home = this;
        bool faded = graphic.Around.Alpha != around.Alpha;
        graphic.Around = around;
        if (isNew && !graphic.Range.IsIn(Mesh)) graphic.State |= ObjectState.Dirty;
        if (isNew && graphic.Is(ObjectState.Dirty | ObjectState.Moved)) _dirty.Add(graphic);
        if (faded && !graphic.Is(ObjectState.Dirty)) Fade(graphic);
        if (isNew && (graphic.SceneObject.Carries & Carries.SightHook) != 0) Canvases.Appeared.Add(graphic.SceneObject);
    }

    /// <summary>Removes a graphic and its vertices from this canvas.</summary>
    internal void Release(Graphic graphic)
    {
        Mesh.Blank(graphic.Range);
        graphic.Home = null;
        graphic.State |= ObjectState.Dirty;
    }

    void BuildDirty()
    {
        if (_dirty.Count == 0) return;
        (_building, _dirty) = (_dirty, _building);      // graphics that become dirty from here on wait for the next frame
        _dirty.EnsureCapacity(_building.Count);         // otherwise a busy frame would have to allocate memory long after the screen has opened
        Mesh.Reserve(_building.Count);
        foreach (var graphic in _building)
            if (graphic.Home == this && graphic.Is(ObjectState.Dirty | ObjectState.Moved) && graphic.IsActiveAndEnabled) Renew(graphic);
        _building.Clear();
    }

    void Renew(Graphic graphic)
    {
        var placement = graphic.Transform == Transform ? Matrix4x4.Identity : graphic.Transform.Placement;
        bool stays = !graphic.Is(ObjectState.Dirty) && Mesh.Move(ref graphic.Range, placement, graphic.StandsOnPixels ? PixelsPerUnit : 0);
        graphic.State &= ~(ObjectState.Dirty | ObjectState.Moved);
        if (!stays) Build(graphic, placement);
        _drawsChanged = _drawsChanged || !_drawOrder.Holds(graphic);
    }

    void Build(Graphic graphic, in Matrix4x4 placement)
    {
        bool modified = (graphic.SceneObject.Carries & Carries.Modifier) != 0;
        var builder = modified || !graphic.Facts.IsEngineClass ? s_full : s_plain;
        builder.FastClear();
        try
        {
            graphic.Draw(builder, modified);
            var look = new Look(graphic.MaterialForRendering, graphic.MainTexture);
            _drawsChanged |= graphic.Look != look;
            graphic.Look = look;
        }
        catch (Exception e)
        {
            EngineLog.Report(e, graphic);
            builder.FastClear();
        }
        _drawsChanged |= Mesh.Write(graphic, builder, placement);
    }

    void Resort<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (IsActiveAndEnabled) OrderChanged(Transform.Parent ?? Transform);
    }
}
