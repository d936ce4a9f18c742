/*
 * Builds a grid of cells with icon, two texts and a bar, in the engine's own objects, and changes
 * and draws it on demand. Build replaces the previous tree and remembers the amount text and bar
 * of each cell, so that Change can reach them by index without a search. Layout completes only the
 * layouts, while Draw runs a whole engine frame. Sizes, places, colours and texts come from Scene.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Benchmarks;

/// <summary>The scene in our own toolkit, on one canvas. A frame is a whole frame of the engine.</summary>
sealed class EngineUi : IUi
{
    static readonly Sprite s_icon = new(new Texture(32, 32));

    (Text Amount, Image Bar)[] _cells = [];

    public SceneObject? Root { get; private set; }
    public int Nodes
    {
        get
        {
            // Walks the tree on each call and needs a Build before it, since Root is null until
            // then.
            var all = new List<Transform>();
            Root!.GetAllInChildren(all);
            return all.Count;
        }
    }

    /// <summary>Loads fonts and shaders in advance, because the other toolkits have opened their window before the measurement, too.</summary>
    public static void Start(TestRig rig)
    {
        var canvas = new SceneObject("start", null, rect: true);
        canvas.Add<Canvas>();
        new SceneObject("text", canvas, rect: true).Add<Text>().Value = "start";
        // One step with a text on a canvas does the loading; the temporary tree is then removed.
        rig.Step();
        Life.DestroyNow(canvas);
    }

    public void Build(int cells)
    {
        // The old tree goes first, so that scenes do not pile up. On the first call Root is still
        // null.
        Life.DestroyNow(Root);
        _cells = new (Text, Image)[cells];
        Root = new SceneObject("canvas", null, rect: true);
        // Stays inactive until the grid and its cells are complete, so the tree is activated once,
        // as a whole.
        Root.SetActive(false);
        Root.Rect!.SizeDelta = new(Scene.Columns * Scene.CellWidth, Scene.Rows(cells) * Scene.CellHeight);
        Root.Add<Canvas>(c => c.Mode = CanvasMode.World);
        Root.Add<GridLayout>(g =>
        {
            g.Cell = new(Scene.CellWidth, Scene.CellHeight);
            g.Constraint = GridConstraint.Columns;
            g.ConstraintCount = Scene.Columns;
        });
        for (int i = 0; i < cells; i++) _cells[i] = Cell(i, Root);
        Root.SetActive(true);
    }

    /// <summary>
    /// The index must be below the number of cells in the last Build. This only sets values; the
    /// work that follows from them falls into Layout or Draw.
    /// </summary>
    public void Change(int cell, string amount, float share)
    {
        _cells[cell].Amount.Value = amount;
        _cells[cell].Bar.FillAmount = share;
    }

    public void Layout() => Layouts.Complete();
    public void Draw() => App.Frame(1f / 60);

    /// <summary>
    /// Creates six scene objects per cell: the panel, the icon, two texts, the track and its fill.
    /// </summary>
    static (Text, Image) Cell(int i, SceneObject root)
    {
        var panel = new SceneObject("cell", root, rect: true);
        panel.Add<Panel>();
        At("icon", panel, Scene.Icon).Add<Image>().Sprite = s_icon;
        Words("name", panel, Scene.Name, Scene.NameOf(i));
        var amount = Words("amount", panel, Scene.Amount, Scene.AmountOf(i));
        var track = At("bar", panel, Scene.Bar);
        track.Add<Image>().Color = Color(Scene.TrackColor);
        var fill = new SceneObject("fill", track, rect: true);
        // The fill covers the whole track and shows its share through FillAmount, so a change of
        // the bar needs no new rectangle.
        fill.Rect!.Stretch();
        var bar = fill.Add<Image>();
        bar.Color = Color(Scene.BarColor);
        bar.Type = ImageType.Filled;
        bar.FillAmount = 0.5f;
        return (amount, bar);
    }

    static Text Words(string name, SceneObject panel, (int X, int Y) place, string value)
    {
        var label = At(name, panel, (place.X, place.Y, 104, 15)).Add<Text>();
        label.Color = Color(Scene.TextColor);
        label.Value = value;
        label.FontSize = Scene.FontSize;
        label.Wrap = false;
        return label;
    }

    static SceneObject At(string name, SceneObject parent, (int X, int Y, int Width, int Height) place)
    {
        var o = new SceneObject(name, parent, rect: true);
        o.Rect!.PutAt(place.X, place.Y, new(place.Width, place.Height));
        return o;
    }

    /// <summary>
    /// Takes alpha from the highest byte, then red, green and blue, and the casts cut off the
    /// higher bits: 0xFF336699 becomes red 0x33, green 0x66, blue 0x99, alpha 0xFF.
    /// </summary>
    static Color Color(uint argb) => new Color32((byte)(argb >> 16), (byte)(argb >> 8), (byte)argb, (byte)(argb >> 24));

    /// <summary>A border of one unit round a plain ground.</summary>
    sealed class Panel : Graphic
    {
        static readonly Color32 s_border = Color(Scene.BorderColor), s_ground = Color(Scene.PanelColor);

        protected override void Build(VertexBuilder v)
        {
            // The border is a full quad that the ground, added second, covers except for one unit
            // on each side: an area of 100 × 40 gets a ground of 98 × 38.
            v.AddQuad(Area.Min, Area.Max, default, default, s_border);
            v.AddQuad(Area.Min + Vector2.One, Area.Max - Vector2.One, default, default, s_ground);
        }
    }
}
