namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The interface kit. Each extension method creates one control as a child of the object that it is called on,
/// ready for that object's layout.</summary>
public static partial class Parts
{
    /// <summary>The root of a scene's interface, scaled with the window.</summary>
    public static SceneObject ScreenCanvas(this SceneBuild scene)
    {
        var canvas = scene.Rect("Canvas");
        canvas.Add<Canvas>();
        canvas.Add<CanvasScaler>();
        canvas.Add<Raycaster>();
        return canvas;
    }

    /// <summary>An empty rectangle that fills its parent.</summary>
    public static SceneObject Box(this SceneObject parent, string name)
    {
        var box = new SceneObject(name, parent, rect: true);
        box.Rect!.Stretch();
        return box;
    }

    /// <summary>A vertical layout.</summary>
    public static SceneObject Column(this SceneObject parent, float gap = Theme.Gap, Padding padding = default, string name = "Column")
    {
        var column = parent.Box(name);
        column.Add<VerticalLayout>(l => (l.Spacing, l.Padding) = (gap, padding));
        return column;
    }

    /// <summary>A horizontal layout whose children are centred vertically.</summary>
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

    /// <summary>A horizontal layout for children of equal width; call `Share` on each.</summary>
    public static SceneObject Shares(this SceneObject parent, float height, float gap = Theme.Gap, string name = "Shares")
    {
        var line = parent.Box(name).Sized(height: height);
        line.Add<HorizontalLayout>(l => l.Spacing = gap);
        return line;
    }

    /// <summary>Sets the object's preferred size in its parent's layout. A negative value leaves that dimension to its content.</summary>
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

    /// <summary>Lets the object take the free space of its parent's layout, and shrink when space is short.</summary>
    public static SceneObject Flexible(this SceneObject o, float width = 1, float height = -1)
    {
        var element = o.GetOrAdd<LayoutElement>();
        if (width > 0) (element.MinWidth, element.FlexibleWidth) = (0, width);
        if (height > 0) (element.MinHeight, element.FlexibleHeight) = (0, height);
        return o;
    }

    /// <summary>Gives the object an equal share of a `Shares` line.</summary>
    public static SceneObject Share(this SceneObject o)
    {
        o.Flexible();
        o.Get<LayoutElement>()!.PreferredWidth = 0;
        return o;
    }

    /// <summary>A flexible spacer that pushes the following siblings to the other end.</summary>
    public static SceneObject Space(this SceneObject parent) => parent.Box("Space").Sized(0, 0).Flexible(1, 1);

    /// <summary>Excludes the object from its parent's layout.</summary>
    public static SceneObject Free(this SceneObject o)
    {
        o.GetOrAdd<LayoutElement>().Ignore = true;
        return o;
    }

    /// <summary>Draws the look as the object's background.</summary>
    public static Plate Plate(this SceneObject o, Look look, bool stopsPointer = false) => o.Add<Plate>(p => (p.Look, p.PointerTarget) = (look, stopsPointer));
}
