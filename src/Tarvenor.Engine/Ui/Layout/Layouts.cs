namespace Tarvenor.Engine;

/// <summary>The layout system. It only updates marked rectangles, and stops at those whose size limits have not changed.</summary>
public static class Layouts
{
    /// <summary>The maximum number of rounds per frame, for components that change sizes in response to a new size.
    /// The rest continues in the next frame.</summary>
    const int MOST_ROUNDS = 5;

    static readonly Axis[] s_axes = [Axis.Horizontal, Axis.Vertical];
    /// <summary>The marked layouts by their depth in the hierarchy.</summary>
    static readonly List<List<RectTransform>> s_levels = [];
    static readonly List<RectTransform> s_later = [];
    static List<RectTransform> s_resized = [], s_told = [];
    static int s_depth, s_marked;
    static Way s_way;
    static bool s_telling;

    /// <summary>The direction of the running pass through the hierarchy.</summary>
    enum Way { None, Up, Down }

    static Layouts() => Statics.OnReset(Reset);

    /// <summary>Marks the rectangle's layout and its parent's, because its preferred size may have changed.</summary>
    public static void MarkDirty(RectTransform rect)
    {
        UiRebuilds.NoteLayout(rect);
        Mark(rect);
        if (rect.Outer is { } outer) Mark(outer);
    }

    /// <summary>Updates all layouts immediately. Fill in all content before calling this once.</summary>
    public static void CompleteNow() => Run(ofFrame: false);
    public static void CompleteNow(RectTransform subtree)
    {
        subtree.MustExist();
        Run(ofFrame: false);        // includes the layouts above the subtree, which determine its size
    }

    public static float Min(RectTransform rect, Axis axis) => Math.Max(0, Asked(rect, axis, Kind.Min));
    /// <summary>Returns the preferred size from the layout elements on the rectangle, or its current size if there are none.</summary>
    public static float Preferred(RectTransform rect, Axis axis) => WishOf(rect, axis).Preferred;
    public static float Flexible(RectTransform rect, Axis axis) => Math.Max(0, Asked(rect, axis, Kind.Flexible));

    internal static Wish WishOf(RectTransform rect, Axis axis)
    {
        float min = Asked(rect, axis, Kind.Min), preferred = Asked(rect, axis, Kind.Preferred);
        if (preferred < 0) preferred = rect.Size.Along(axis);
        return new(min < 0 ? preferred : min, Math.Max(min, preferred), Math.Max(0, Asked(rect, axis, Kind.Flexible)));
    }

    /// <summary>Sets a property that affects the layout, and marks the layout if it has changed.</summary>
    internal static void Change<T>(Component owner, ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (owner.IsActiveAndEnabled && owner.SceneObject.Rect is { } rect) MarkDirty(rect);
    }

    internal static void SizeChanged(RectTransform rect)
    {
        var carries = rect.SceneObject.Carries;
        if ((carries & Carries.SizeHook) != 0 && !rect.Is(ObjectState.Resized))
        {
            rect.State |= ObjectState.Resized;
            s_resized.Add(rect);
        }
        if ((carries & Carries.Layout) != 0) Mark(rect);
        if (s_way == Way.None && rect.Outer is { } outer) Mark(outer);      // a layout uses the current size of children without layout elements
    }

    /// <summary>The layout step of each frame.</summary>
    internal static void Complete() => Run(ofFrame: true);

    /// <summary>One round: widths are collected upwards and assigned downwards, then heights. After this, components are notified of new sizes.
    /// Layouts that are marked by the notifications are updated in the next round.</summary>
    static void Run(bool ofFrame)
    {
        if (s_way != Way.None) return;          // called during a pass: the running round handles it
        for (int round = 0; round < MOST_ROUNDS && (s_marked > 0 || s_resized.Count > 0 && !s_telling); round++)
        {
            if (s_marked > 0) Arrange();
            if (s_telling) continue;            // called during the notifications: the running loop continues with the others afterwards
            Tell();
            if (ofFrame) App.RunFirstFrames();  // so that objects created by the callbacks are drawn in this frame
        }
    }

    static void Arrange()
    {
        foreach (var axis in s_axes)
        {
            Up(axis);
            Down(axis);
        }
        s_way = Way.None;
        foreach (var level in s_levels)
        {
            foreach (var rect in level) rect.State &= ~ObjectState.Dirty;
            level.Clear();
        }
        s_marked = 0;
        foreach (var rect in s_later) Put(rect, Depth(rect));
        s_later.Clear();
    }

    static void Up(Axis axis)
    {
        s_way = Way.Up;
        for (s_depth = s_levels.Count - 1; s_depth >= 0; s_depth--)
        {
            var level = s_levels[s_depth];
            for (int i = 0; i < level.Count; i++)
            {
                var rect = level[i];
                if (!IsLayout(rect)) continue;
                var before = WishOf(rect, axis);
                Calculate(rect.SceneObject, axis);
                if (WishOf(rect, axis) != before && rect.Outer is { } outer) Mark(outer);
            }
        }
    }

    static void Down(Axis axis)
    {
        s_way = Way.Down;
        for (s_depth = 0; s_depth < s_levels.Count; s_depth++)
        {
            var level = s_levels[s_depth];
            for (int i = 0; i < level.Count; i++)
            {
                if (!IsLayout(level[i])) continue;
                Set(level[i].SceneObject, axis, fitters: true);
                Set(level[i].SceneObject, axis, fitters: false);
            }
        }
    }

    static void Calculate(SceneObject o, Axis axis)
    {
        for (int i = 0; i < o.Count; i++)
        {
            if (o.Components[i] is not ILayoutElement element || !o.Components[i].IsActiveAndEnabled) continue;
            try
            {
                if (axis == Axis.Horizontal) element.CalculateHorizontal();
                else element.CalculateVertical();
            }
            catch (Exception e)
            {
                EngineLog.Report(e, element);
            }
        }
    }

    static void Set(SceneObject o, Axis axis, bool fitters)
    {
        for (int i = 0; i < o.Count; i++)
        {
            if (o.Components[i] is not ILayoutController controller || controller is ILayoutFitter != fitters || !o.Components[i].IsActiveAndEnabled) continue;
            try
            {
                if (axis == Axis.Horizontal) controller.SetHorizontal();
                else controller.SetVertical();
            }
            catch (Exception e)
            {
                EngineLog.Report(e, controller);
            }
        }
    }

    static void Tell()
    {
        (s_told, s_resized) = (s_resized, s_told);
        s_telling = true;
        foreach (var rect in s_told)
        {
            rect.State &= ~ObjectState.Resized;
            for (int i = 0; i < rect.SceneObject.Count; i++)
                if (rect.SceneObject.Components[i] is { IsActiveAndEnabled: true } component) component.Run(Hook.RectChanged);
        }
        s_telling = false;
        s_told.Clear();
    }

    static void Mark(RectTransform rect)
    {
        if (rect.Is(ObjectState.Dirty) || !IsLayout(rect)) return;
        rect.State |= ObjectState.Dirty;
        int depth = Depth(rect);
        bool comesYet = s_way == Way.None || (s_way == Way.Up ? depth < s_depth : depth > s_depth);
        if (comesYet) Put(rect, depth);
        else s_later.Add(rect);
    }

    static void Put(RectTransform rect, int depth)
    {
        while (s_levels.Count <= depth) s_levels.Add([]);
        s_levels[depth].Add(rect);
        s_marked++;
    }

    static bool IsLayout(RectTransform rect) => (rect.SceneObject.Carries & Carries.Layout) != 0 && rect.SceneObject.ActiveInHierarchy;

    static int Depth(RectTransform rect)
    {
        int depth = 0;
        for (var t = rect.Parent; t != null; t = t.Parent) depth++;
        return depth;
    }

    enum Kind { Min, Preferred, Flexible }

    static float Asked(RectTransform rect, Axis axis, Kind kind)
    {
        float best = -1;
        int priority = int.MinValue;
        var o = rect.SceneObject;
        for (int i = 0; i < o.Count; i++)
        {
            if (!o.Components[i].Facts.IsLayoutElement || !o.Components[i].IsActiveAndEnabled) continue;
            var element = (ILayoutElement)o.Components[i];
            if (element.Priority < priority) continue;
            float value = (axis, kind) switch
            {
                (Axis.Horizontal, Kind.Min) => element.MinWidth,
                (Axis.Horizontal, Kind.Preferred) => element.PreferredWidth,
                (Axis.Horizontal, _) => element.FlexibleWidth,
                (_, Kind.Min) => element.MinHeight,
                (_, Kind.Preferred) => element.PreferredHeight,
                _ => element.FlexibleHeight,
            };
            if (value < 0 || element.Priority == priority && value < best) continue;
            (best, priority) = (value, element.Priority);
        }
        return best;
    }

    static void Reset()
    {
        s_levels.Clear();
        s_later.Clear();
        s_resized.Clear();
        s_told.Clear();
        s_way = Way.None;
        s_telling = false;
        s_marked = 0;
    }
}
