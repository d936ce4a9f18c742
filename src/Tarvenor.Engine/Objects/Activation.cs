namespace Tarvenor.Engine;

/// Activates and deactivates subtrees: first all flags, then the callbacks. The state is checked again before each callback,
/// because callbacks may activate, move or destroy any object.
static class Activation
{
    internal static void Update(SceneObject o)
    {
        if (IsDue(o) == o.ActiveInHierarchy) return;
        var list = ComponentLists.Rent();
        Flag(o, !o.ActiveInHierarchy, list);
        if (o.Rect?.Outer is { } outer) Layouts.MarkDirty(outer);
        if (o.ActiveInHierarchy) Raise(list);
        else Lower(list);
        ComponentLists.Return(list);
    }

    /// Calls `OnWake` on all components of the scene, and then `OnEnabled`.
    internal static void Raise(LoadedScene scene)
    {
        var list = ComponentLists.Rent();
        foreach (var root in scene.Objects)
            if (IsDue(root) && !root.ActiveInHierarchy) Flag(root, true, list);
        Raise(list);
        ComponentLists.Return(list);
    }

    static bool IsDue(SceneObject o) =>
        o.ActiveSelf && !o.Is(ObjectState.Dying) && (o.Transform.Parent?.SceneObject.ActiveInHierarchy ?? o.Home!.IsLive);

    static void Flag(SceneObject o, bool on, List<Component> list)
    {
        o.Mark(ObjectState.Active, on);
        for (int i = 0; i < o.Count; i++) list.Add(o.Components[i]);
        for (int i = 0; i < o.Transform.ChildCount; i++)
        {
            var child = o.Transform.Child(i).SceneObject;
            if (child.ActiveInHierarchy != on && child.ActiveSelf && !child.Is(ObjectState.Dying)) Flag(child, on, list);
        }
    }

    static void Raise(List<Component> list)
    {
        foreach (var c in list) c.State |= ObjectState.Waking;      // components that are enabled by another one's `OnWake` have to wait for their own
        foreach (var c in list) c.WakeIfDue();
        foreach (var c in list)
        {
            c.State &= ~ObjectState.Waking;
            c.TurnOnIfDue();
        }
    }

    static void Lower(List<Component> list)
    {
        foreach (var c in list)
        {
            if (!c.SceneObject.ActiveInHierarchy) c.TurnOff();
            if (!c.SceneObject.ActiveInHierarchy) Routines.StopAll(c);
        }
    }
}
