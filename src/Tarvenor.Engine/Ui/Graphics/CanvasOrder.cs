namespace Tarvenor.Engine;

/// <summary>The graphics of a canvas in drawing order, with the positions of nested canvases and masks.</summary>
sealed class CanvasOrder(Canvas canvas)
{
    /// <summary>An event between the graphics: before the graphic with index `At`, a nested canvas is drawn or a shape mask ends.</summary>
    public readonly record struct Mark(int At, Canvas? Nested, Graphic? Shape, int Masks);

    readonly List<Renderer> _things = [];
    List<Graphic> _graphics = [], _before = [];
    int _turn;

    public List<Graphic> Graphics => _graphics;
    public List<Mark> Marks { get; } = [];
    /// <summary>Particles and meshes, which are drawn after all graphics.</summary>
    public List<Renderer> Things => _things;

    /// <summary>Traverses the objects below the canvas. New graphics are queued to be built if necessary, and missing ones are removed.</summary>
    public void Find(in Surroundings around)
    {
        (_before, _graphics) = (_graphics, _before);
        _graphics.Clear();
        Marks.Clear();
        foreach (var thing in _things) thing.IsOnCanvas = false;
        _things.Clear();
        _turn++;
        Visit(canvas.Transform, around);
        foreach (var graphic in _before)
            if (graphic.Home == canvas && graphic.Seen != _turn) canvas.Release(graphic);
        _before.Clear();
    }

    /// <summary>Treats all graphics as new in the next traversal, because they were not visible in the last frame.</summary>
    public void Forget() => _turn++;

    public void Clear()
    {
        _graphics.Clear();
        Marks.Clear();
    }

    void Visit(Transform t, Surroundings around)
    {
        var o = t.SceneObject;
        if (!o.ActiveInHierarchy) return;
        Graphic? shape = null;
        if (o.Carries != Carries.None)
        {
            if ((o.Carries & Carries.Group) != 0) around = around with { Alpha = CanvasGroup.Through(t, around.Alpha) };
            if ((o.Carries & Carries.Graphic) != 0) shape = Take(o, around);
            if ((o.Carries & Carries.Renderer) != 0 && o.Layer == Layers.Ui) TakeThings(o);
            if ((o.Carries & Carries.Mask) != 0) around = Enter(o, around, ref shape);
            else shape = null;
        }
        for (int i = 0; i < t.ChildCount; i++)
        {
            var child = t.Child(i);
            if (child.IsFrame) Nest(child, around);
            else Visit(child, around);
        }
        if (shape != null) Marks.Add(new(_graphics.Count, null, shape, around.Masks));
    }

    Graphic? Take(SceneObject o, in Surroundings around)
    {
        Graphic? last = null;
        for (int i = 0; i < o.Count; i++)
        {
            if ((o.Components[i].Facts.Carries & Carries.Graphic) == 0 || !o.Components[i].IsActiveAndEnabled) continue;
            var graphic = last = (Graphic)o.Components[i];
            _graphics.Add(graphic);
            canvas.Take(graphic, around, isNew: graphic.Home != canvas || graphic.Seen != _turn - 1);
            graphic.Seen = _turn;
            graphic.IsBorder = (o.Carries & Carries.Mask) != 0;
        }
        return last;
    }

    void TakeThings(SceneObject o)
    {
        for (int i = 0; i < o.Count; i++)
        {
            if (o.Components[i] is not Renderer { IsActiveAndEnabled: true } thing) continue;
            thing.IsOnCanvas = true;
            _things.Add(thing);
        }
    }

    /// <summary>Applies the masks and groups on the object to everything below it. Sets `shape` to null if there is no active shape mask.</summary>
    static Surroundings Enter(SceneObject o, Surroundings around, ref Graphic? shape)
    {
        bool isShape = false;
        for (int i = 0; i < o.Count; i++)
        {
            if (!o.Components[i].IsActiveAndEnabled) continue;
            if (o.Components[i] is RectMask rect)
            {
                rect.Outside = around.Clip;
                around = around with { Clip = rect };
            }
            else if (o.Components[i] is ShapeMask)
            {
                isShape = true;
            }
        }
        if (!isShape) shape = null;
        return shape == null ? around : around with { Masks = around.Masks + 1 };
    }

    void Nest(Transform t, in Surroundings around)
    {
        if (t.SceneObject.Get<Canvas>() is not { IsActiveAndEnabled: true, OverrideSorting: false } nested) return;
        nested.Surround(around);
        Marks.Add(new(_graphics.Count, nested, null, 0));
    }
}
