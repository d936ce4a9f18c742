/*
 * Keeps the list of enabled canvases, sorts the outermost and separately sorted ones into roots,
 * and updates them in Refresh. The order there matters: roots are found before they are refreshed,
 * and their draws are flattened into one list per root only after all of them are refreshed.
 * RootsChanged and DrawsChanged limit the sorting and flattening to frames that need it. FrontMost
 * searches the same roots backwards, so that the pointer meets first what is drawn last.
 */
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>All enabled canvases in drawing order.</summary>
static class Canvases
{
    static readonly List<Canvas> s_roots = [];

    internal static readonly List<Canvas> All = [];
    /// <summary>Objects with a callback for becoming visible.</summary>
    internal static readonly List<SceneObject> Appeared = [];
    internal static bool RootsChanged, DrawsChanged;

    static Canvases() => Statics.OnReset(Reset);

    /// <summary>The outermost canvases and those with their own sorting, from back to front.</summary>
    internal static IReadOnlyList<Canvas> Roots => s_roots;

    internal static void Enter(Canvas canvas)
    {
        if (All.Count == 0)
        {
            // Removing an absent handler does nothing, so this keeps a single subscription when
            // the list has been emptied, as by Reset, and fills again.
            Screen.Resized -= FitToScreen;
            Screen.Resized += FitToScreen;
        }
        All.Add(canvas);
    }

    internal static void Refresh()
    {
        AlphaFades.Advance();
        if (RootsChanged) FindRoots();
        foreach (var root in s_roots)
        {
            // A root starts without a clip or mask level, even if its object is below a mask, but
            // groups above it still fade it.
            root.Surround(new(null, 0, CanvasGroup.AlphaAbove(root.Transform.Parent)));
            root.Refresh();
        }
        if (DrawsChanged)
            foreach (var root in s_roots)
            {
                root.Draws.Clear();
                Flatten(root, root.Draws);
            }
        DrawsChanged = false;
        if (Appeared.Count > 0) TellAppeared();
    }

    /// <summary>Returns the front-most graphic that stops the pointer, among the canvases that the predicate accepts. Call it between frames.</summary>
    internal static Graphic? FrontMost(Vector2 screen, Func<Canvas, bool> takesPart)
    {
        for (int i = s_roots.Count - 1; i >= 0; i--)
            if (FrontMost(s_roots[i], screen, takesPart) is { } found) return found;
        return null;
    }

    static Graphic? FrontMost(Canvas canvas, Vector2 screen, Func<Canvas, bool> takesPart)
    {
        if (!canvas.IsActiveAndEnabled) return null;
        bool own = takesPart(canvas);
        int mark = canvas.Marks.Count - 1;
        // Starts one past the last graphic, because a nested canvas drawn after all graphics has a
        // mark there. With two graphics and a nested canvas at 1, the order is graphic 1, the
        // nested canvas, graphic 0. Nested canvases are searched even if the predicate rejects
        // this one.
        for (int i = canvas.Graphics.Count; i >= 0; i--)
        {
            if (own && i < canvas.Graphics.Count && canvas.Graphics[i].Stops(screen)) return canvas.Graphics[i];
            for (; mark >= 0 && canvas.Marks[mark].At == i; mark--)
                if (canvas.Marks[mark].Nested is { } nested && FrontMost(nested, screen, takesPart) is { } found) return found;
        }
        return null;
    }

    static void FindRoots()
    {
        RootsChanged = false;
        // New roots have no flattened draws yet, and a former root may now belong to another one.
        DrawsChanged = true;
        s_roots.Clear();
        foreach (var canvas in All)
        {
            var outer = Canvas.Above(canvas.Transform.Parent);
            if (outer != null && !canvas.OverrideSorting) continue;
            while (outer is { IsActiveAndEnabled: true }) outer = Canvas.Above(outer.Transform.Parent);
            if (outer == null) s_roots.Add(canvas);      // otherwise it is inside a disabled canvas
        }
        s_roots.Sort(static (a, b) => Compare(a, b));
    }

    static int Compare(Canvas a, Canvas b)
    {
        if (a == b) return 0;
        // The operands are swapped so that world canvases come first, behind the screen: if only a
        // is a world canvas, false compared to true gives -1.
        int mode = (b.Outermost.Mode == CanvasMode.World).CompareTo(a.Outermost.Mode == CanvasMode.World);
        if (mode != 0) return mode;
        int layer = SortingLayers.Place(a.SortingLayer).CompareTo(SortingLayers.Place(b.SortingLayer));
        if (layer != 0) return layer;
        return a.SortingOrder != b.SortingOrder ? a.SortingOrder.CompareTo(b.SortingOrder) : Hierarchy.Compare(a.Transform, b.Transform);
    }

    static void Flatten(Canvas canvas, List<CanvasDraw> into)
    {
        foreach (ref readonly var draw in CollectionsMarshal.AsSpan(canvas.OwnDraws))
        {
            // A draw that names another canvas is a placeholder, replaced here by that canvas's
            // own draws to keep the drawing order.
            if (draw.Canvas == canvas) into.Add(draw);
            else Flatten(draw.Canvas, into);
        }
    }

    static void TellAppeared()
    {
        foreach (var o in Appeared.ToArray())
            for (int i = 0; i < o.Count; i++)
                if (o.Components[i].Is(ObjectState.Woken)) o.Components[i].Run(Hook.BecameVisible);
        Appeared.Clear();
    }

    static void Reset()
    {
        All.Clear();
        s_roots.Clear();
        Appeared.Clear();
        RootsChanged = DrawsChanged = false;
    }

    static void FitToScreen()
    {
        foreach (var canvas in All.ToArray()) canvas.FitToScreen();
    }
}
