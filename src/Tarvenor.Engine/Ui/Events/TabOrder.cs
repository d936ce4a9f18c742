namespace Tarvenor.Engine;

/// <summary>The order of controls for the Tab key: hierarchy order, without scrollbars and what the pointer could not reach.
/// The text fields of a scene follow each other, so that nobody who types lands on a button between them.
/// A last choice follows what stands beside it.</summary>
static class TabOrder
{
    static readonly List<Selectable> s_all = [], s_scene = [];

    /// <summary>Returns the control after or before the one that contains the object. Wraps around at the ends.
    /// If a window has opened over the object, its first text field comes before its buttons.</summary>
    public static Selectable? Next(SceneObject? from, bool backwards)
    {
        Collect();
        if (!IsReachable(from) && s_all.Find(static control => control is InputField && CanTake(control)) is { } first) return first;
        int start = s_all.IndexOf(from?.GetInParents<Selectable>()!), step = backwards ? -1 : 1;
        if (start < 0 && backwards) start = 0;
        for (int i = 1; i <= s_all.Count; i++)
        {
            var next = s_all[(start + i * step + s_all.Count) % s_all.Count];
            if (CanTake(next)) return next;
        }
        return null;
    }

    /// <summary>Returns the control in this part of the screen that the player has used last, or else the first text field, or else the first control.
    /// Null if none can be reached.</summary>
    public static Selectable? First(SceneObject part, List<SceneObject>? used = null)
    {
        Collect();
        s_all.RemoveAll(control => !IsIn(part, control.SceneObject) || !CanTake(control));
        for (int i = used?.Count ?? 0; i-- > 0;)
            if (used![i].Exists() && used[i].GetInParents<Selectable>() is { } control && s_all.Contains(control)) return control;
        return s_all.Find(static control => control is InputField) ?? s_all.FirstOrDefault();
    }

    /// <summary>Returns the default button of the window in front. Null if that has none.</summary>
    public static Selectable? Default()
    {
        Collect();
        return s_all.Find(static control => control.IsDefault && CanTake(control));
    }

    static void Collect()
    {
        s_all.Clear();
        foreach (var scene in Scenes.All)
        {
            s_scene.Clear();
            foreach (var root in scene.Objects) root.GetAllInChildren(s_scene);
            foreach (var control in s_scene.FindAll(static control => control.IsLastChoice))
            {
                int last = s_scene.FindLastIndex(other => other.Transform.Parent == control.Transform.Parent);
                s_scene.Remove(control);
                s_scene.Insert(last, control);
            }
            int firstField = s_scene.FindIndex(static control => control is InputField && CanTake(control));       // -1 if there is none, which keeps the order
            s_all.AddRange(s_scene.Take(firstField));
            s_all.AddRange(s_scene.Skip(firstField).OrderBy(control => control is not InputField));
        }
    }

    static bool CanTake(Selectable control) =>
        control is not Scrollbar && control.IsActiveAndEnabled && control.IsInteractable && IsReachable(control.SceneObject);

    /// <summary>Returns true if the control is not covered by other objects. For one that is scrolled out of view, its scroll view is tested instead.</summary>
    public static bool IsReachable(SceneObject? o)
    {
        if (o?.Rect is not { } rect) return false;
        var over = HitTest.FrontMost(HitTest.MiddleOf(rect), out _);
        if (over?.Get<IClickPasser>() is { } passer) return passer.ClickTarget == o;
        var list = o.GetInParents<ScrollView>();
        while (list?.Transform.Parent?.GetInParents<ScrollView>() is { } outer) list = outer;
        return IsIn(o, over) || (list != null && IsIn(list.SceneObject, HitTest.FrontMost(HitTest.MiddleOf(list.View), out _)));
    }

    public static bool IsIn(SceneObject? part, SceneObject? o)
    {
        for (var t = o?.Transform; t != null; t = t.Parent)
            if (t.SceneObject == part) return true;
        return false;
    }
}
