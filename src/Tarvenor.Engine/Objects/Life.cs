namespace Tarvenor.Engine;

/// Ends, copies and finds objects, and tells whether something still exists.
public static class Life
{
    const int MOST_ENDS_AT_ONCE = 100_000;

    static readonly Queue<EngineObject> s_dying = new();

    static Life() => Statics.OnReset(s_dying.Clear);

    /// False for null and for whatever was destroyed. The one test for references that are held over frames.
    public static bool Exists(this object? o) => o is EngineObject e ? !e.Is(ObjectState.Destroyed) : o != null;
    public static T? OrNone<T>(this T? o) where T : class => o.Exists() ? o : null;

    /// Off now, gone at the next destroy point.
    public static void Destroy(EngineObject? o)
    {
        if (o == null || o.Is(ObjectState.Destroyed | ObjectState.Dying)) return;
        if (o is Transform) throw new InvalidOperationException($"destroy the object \"{o.Name}\", not its transform");
        o.State |= ObjectState.Dying;
        s_dying.Enqueue(o);
        if (o is SceneObject thing)
        {
            thing.Mark(ObjectState.ActiveSelf, false);
            Activation.Update(thing);
        }
        else if (o is Component component)
        {
            component.Mark(ObjectState.Enabled, false);
            component.TurnOff();
            Routines.StopAll(component);
        }
    }

    /// All of it inside the call.
    public static void DestroyNow(EngineObject? o)
    {
        Destroy(o);
        if (o != null) End(o);
    }

    /// The copy gets the given parent, or none, and wakes inside the call if it is active there.
    public static SceneObject Clone(SceneObject source, Transform? parent = null)
    {
        source.MustExist();
        parent?.MustExist();
        var copy = new Copier().Copy(source);
        if (parent != null)
        {
            copy.Transform.SetParent(parent, keepWorld: false);
        }
        else
        {
            Scenes.ForNewObjects.Take(copy);
            Activation.Update(copy);
        }
        return copy;
    }

    /// Copies the object of the component and hands back the copy's component.
    public static T Clone<T>(T source, Transform? parent = null) where T : Component
    {
        int at = Array.IndexOf(source.SceneObject.Components, source);
        int dyingBefore = source.SceneObject.Components.Take(at).Count(c => c.Is(ObjectState.Dying));
        return (T)Clone(source.SceneObject, parent).Components[at - dyingBefore];
    }

    /// The first active object of this name in all scenes.
    public static SceneObject? FindActive(string name)
    {
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Objects)
                if (Find(root, name) is { } found) return found;
        return null;
    }

    /// Of all scenes, active or not, and what survives them.
    public static void AllRoots(List<SceneObject> into)
    {
        foreach (var scene in Scenes.All) scene.Roots(into);
    }

    public static void AllActive(List<SceneObject> into)
    {
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Objects) Gather(root, into);
    }

    internal static void DestroyPoint()
    {
        for (int left = MOST_ENDS_AT_ONCE; s_dying.TryDequeue(out var o);)
        {
            End(o);
            if (--left > 0) continue;
            EngineLog.Report(new InvalidOperationException("what is destroyed makes new things to destroy without end"), o);
            return;
        }
    }

    internal static void TellAuthored(SceneObject o)
    {
        for (int i = 0; i < o.Count; i++) o.Components[i].Run(Hook.Authored);
        for (int i = 0; i < o.Transform.ChildCount; i++) TellAuthored(o.Transform.Child(i).SceneObject);
    }

    static void End(EngineObject o)
    {
        if (o.Is(ObjectState.Destroyed | ObjectState.Ending)) return;
        o.State |= ObjectState.Ending;
        if (o is SceneObject thing) EndTree(thing);
        else if (o is Component component) EndComponent(component);
        else o.State |= ObjectState.Destroyed;
        o.Freed();
    }

    static void EndComponent(Component component)
    {
        if (component.Is(ObjectState.Woken)) component.Run(Hook.Destroyed);
        component.State |= ObjectState.Destroyed;
        component.SceneObject.Drop(component);
    }

    /// The whole subtree exists until the last hook of it has run.
    static void EndTree(SceneObject top)
    {
        var list = ComponentLists.Rent();
        Collect(top, list);
        foreach (var c in list)
        {
            if (!c.Is(ObjectState.Woken) || c.Is(ObjectState.Destroyed | ObjectState.Ending)) continue;
            c.State |= ObjectState.Ending | ObjectState.Dying;
            c.Run(Hook.Destroyed);
        }
        if (top.Transform.Parent is { } parent) parent.Lose(top.Transform);
        else top.Home!.Objects.Remove(top);
        Bury(top);
        foreach (var c in list) c.Freed();
        ComponentLists.Return(list);
    }

    static void Collect(SceneObject o, List<Component> list)
    {
        o.State |= ObjectState.Ending;
        for (int i = 0; i < o.Count; i++) list.Add(o.Components[i]);
        for (int i = 0; i < o.Transform.ChildCount; i++) Collect(o.Transform.Child(i).SceneObject, list);
    }

    static void Bury(SceneObject o)
    {
        o.State |= ObjectState.Destroyed;
        o.Transform.State |= ObjectState.Destroyed;
        for (int i = 0; i < o.Count; i++) o.Components[i].State |= ObjectState.Destroyed;
        for (int i = 0; i < o.Transform.ChildCount; i++) Bury(o.Transform.Child(i).SceneObject);
    }

    static SceneObject? Find(SceneObject o, string name)
    {
        if (!o.ActiveInHierarchy) return null;
        if (o.Name == name) return o;
        for (int i = 0; i < o.Transform.ChildCount; i++)
            if (Find(o.Transform.Child(i).SceneObject, name) is { } found) return found;
        return null;
    }

    static void Gather(SceneObject o, List<SceneObject> into)
    {
        if (!o.ActiveInHierarchy) return;
        into.Add(o);
        for (int i = 0; i < o.Transform.ChildCount; i++) Gather(o.Transform.Child(i).SceneObject, into);
    }
}
