namespace Tarvenor.Engine;

/// Brings rectangles to their sizes and places. Only what was marked is looked at, and whoever wants the same size as before tells nobody.
public static class Layouts
{
    /// Whoever answers a new size by changing sizes again is heard this often in a frame; the rest waits for the next one.
    const int MOST_ROUNDS = 5;

    static readonly Axis[] s_axes = [Axis.Horizontal, Axis.Vertical];
    /// Marked layouts by their depth in the tree.
    static readonly List<List<RectTransform>> s_levels = [];
    static readonly List<RectTransform> s_later = [];
    static List<RectTransform> s_resized = [], s_told = [];
    static int s_depth, s_marked;
    static Way s_way;
    static bool s_telling;

    /// Which way the running pass goes through the tree.
    enum Way { None, Up, Down }

    static Layouts() => Statics.OnReset(Reset);

    /// What the rectangle wants may have changed: its own layout and the one around it look again.
    public static void MarkDirty(RectTransform rect)
    {
        UiRebuilds.NoteLayout(rect);
        Mark(rect);
        if (rect.Outer is { } outer) Mark(outer);
    }

    /// Brings all sizes up to date inside the call. Fill everything first, then call this once.
    public static void CompleteNow() => Run(ofFrame: false);
    public static void CompleteNow(RectTransform subtree)
    {
        subtree.MustExist();
        Run(ofFrame: false);        // the marked ones are few, and those around the subtree decide about its size
    }

    public static float Min(RectTransform rect, Axis axis) => Math.Max(0, Asked(rect, axis, Kind.Min));
    /// What the elements on the rectangle want; without any opinion, the size that it has.
    public static float Preferred(RectTransform rect, Axis axis) => WishOf(rect, axis).Preferred;
    public static float Flexible(RectTransform rect, Axis axis) => Math.Max(0, Asked(rect, axis, Kind.Flexible));

    internal static Wish WishOf(RectTransform rect, Axis axis)
    {
        float min = Asked(rect, axis, Kind.Min), preferred = Asked(rect, axis, Kind.Preferred);
        if (preferred < 0) preferred = rect.Size.Along(axis);
        return new(min < 0 ? preferred : min, Math.Max(min, preferred), Math.Max(0, Asked(rect, axis, Kind.Flexible)));
    }

    /// Sets what a layout depends on.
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
        if (s_way == Way.None && rect.Outer is { } outer) Mark(outer);      // it gives a child without a wish the size that it has
    }

    /// The layout step of a frame.
    internal static void Complete() => Run(ofFrame: true);

    /// A round: wanted widths go up, given widths go down, the same for heights; then everybody with a new size is told.
    /// What that marks is the next round.
    static void Run(bool ofFrame)
    {
        if (s_way != Way.None) return;          // asked for inside a pass: the running round does it
        for (int round = 0; round < MOST_ROUNDS && (s_marked > 0 || s_resized.Count > 0 && !s_telling); round++)
        {
            if (s_marked > 0) Arrange();
            if (s_telling) continue;            // asked for by somebody who is being told: the round that tells goes on with the others
            Tell();
            if (ofFrame) App.RunFirstFrames();  // what the hooks created is drawn in this frame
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
