namespace Tarvenor.Engine;

/// <summary>Functions to destroy, clone and find objects, and to check whether they exist.</summary>
public static class Life
{
    const int MOST_ENDS_AT_ONCE = 100_000;

    static readonly Queue<EngineObject> s_dying = new();

    static Life() => Statics.OnReset(s_dying.Clear);

    /// <summary>Returns false for null and for destroyed objects. Use it for every reference that is kept for more than one frame.</summary>
    public static bool Exists(this object? o) => o is EngineObject e ? !e.Is(ObjectState.Destroyed) : o != null;
    public static T? OrNone<T>(this T? o) where T : class => o.Exists() ? o : null;

    /// <summary>Deactivates the object now, and destroys it at the next destroy point of the main loop.</summary>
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

    /// <summary>Destroys the object immediately.</summary>
    public static void DestroyNow(EngineObject? o)
    {
        Destroy(o);
        if (o != null) End(o);
    }

    /// <summary>The clone gets the given parent, or none. If it is active, its components wake before the method returns.</summary>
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

    /// <summary>Clones the component's object, and returns the clone's component.</summary>
    public static T Clone<T>(T source, Transform? parent = null) where T : Component
    {
        int at = Array.IndexOf(source.SceneObject.Components, source);
        int dyingBefore = source.SceneObject.Components.Take(at).Count(c => c.Is(ObjectState.Dying));
        return (T)Clone(source.SceneObject, parent).Components[at - dyingBefore];
    }

    /// <summary>Returns the first active object with this name in all scenes.</summary>
    public static SceneObject? FindActive(string name)
    {
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Objects)
                if (Find(root, name) is { } found) return found;
        return null;
    }

    /// <summary>Adds the root objects of all scenes, active or not, and those that survive scene loads.</summary>
    public static void AllRoots(List<SceneObject> into)
    {
        foreach (var scene in Scenes.All) scene.Roots(into);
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

    /// <summary>Objects are removed only after the last callback of the subtree.</summary>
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
}
