namespace Tarvenor.Ui.Framework.Kit;

/// All parts of the interface. Each call makes one part below the object that it is called on, ready for a layout around it.
public static partial class Parts
{
    /// The root of a scene's interface, scaled with the window.
    public static SceneObject ScreenCanvas(this SceneBuild scene)
    {
        var canvas = scene.Rect("Canvas");
        canvas.Add<Canvas>();
        canvas.Add<CanvasScaler>();
        canvas.Add<Raycaster>();
        return canvas;
    }

    /// An empty rectangle that fills its parent.
    public static SceneObject Box(this SceneObject parent, string name)
    {
        var box = new SceneObject(name, parent, rect: true);
        box.Rect!.Stretch();
        return box;
    }

    /// One below the other.
    public static SceneObject Column(this SceneObject parent, float gap = Theme.Gap, Padding padding = default, string name = "Column")
    {
        var column = parent.Box(name);
        column.Add<VerticalLayout>(l => (l.Spacing, l.Padding) = (gap, padding));
        return column;
    }

    /// Side by side, in the middle of the line's height.
    public static SceneObject Line(this SceneObject parent, float gap = Theme.Gap, Padding padding = default,
        Align align = Align.MiddleLeft, string name = "Line")
    {
        var line = parent.Box(name);
        line.Add<HorizontalLayout>(l =>
        {
            l.Spacing = gap;
            l.Padding = padding;
            l.ChildAlign = align;
            l.FillsBreadth = false;
        });
        return line;
    }

    /// Side by side, equally wide.
    public static SceneObject Shares(this SceneObject parent, float height, float gap = Theme.Gap, string name = "Shares")
    {
        var line = parent.Box(name).Sized(height: height);
        line.Add<HorizontalLayout>(l => l.Spacing = gap);
        return line;
    }

    /// Tells the layout around it how large it is. What is not given comes from its content.
    public static SceneObject Sized(this SceneObject o, float width = -1, float height = -1)
    {
        var element = o.GetOrAdd<LayoutElement>();
        if (width >= 0)
        {
            element.MinWidth = width;
            element.PreferredWidth = width;
            element.FlexibleWidth = 0;
        }
        if (height >= 0)
        {
            element.MinHeight = height;
            element.PreferredHeight = height;
            element.FlexibleHeight = 0;
        }
        var size = o.Rect!.Size;
        if (width >= 0 && height >= 0) o.Rect.Hang(new(0.5f), new(0.5f), o.Rect.Pivot, Vector2.Zero, new(width, height));
        else if (height >= 0) o.Rect.SetSize(size with { Y = height });
        return o;
    }

    /// Takes what others leave free, and gives way when there is not enough room.
    public static SceneObject Flexible(this SceneObject o, float width = 1, float height = -1)
    {
        var element = o.GetOrAdd<LayoutElement>();
        if (width > 0) (element.MinWidth, element.FlexibleWidth) = (0, width);
        if (height > 0) (element.MinHeight, element.FlexibleHeight) = (0, height);
        return o;
    }

    /// One of several that share a line equally.
    public static SceneObject Share(this SceneObject o)
    {
        o.Flexible();
        o.Get<LayoutElement>()!.PreferredWidth = 0;
        return o;
    }

    /// Pushes what follows to the other end.
    public static SceneObject Space(this SceneObject parent) => parent.Box("Space").Sized(0, 0).Flexible(1, 1);

    /// Lies where it is put, whatever the layout around it does.
    public static SceneObject Free(this SceneObject o)
    {
        o.GetOrAdd<LayoutElement>().Ignore = true;
        return o;
    }

    /// Paints the object's own rectangle.
    public static Plate Plate(this SceneObject o, Look look, bool stopsPointer = false) => o.Add<Plate>(p => (p.Look, p.PointerTarget) = (look, stopsPointer));
}
