namespace Tarvenor.Engine;

/// <summary>Activates, deactivates and puts to sleep subtrees: first all flags, then the callbacks. The state is checked again before each callback,
/// because callbacks may activate, move or destroy any object.</summary>
static class Activation
{
    /// <summary>An object has one of these flags, or neither if it is inactive.</summary>
    const ObjectState ACTIVITY = ObjectState.Active | ObjectState.Asleep;

    internal static void Update(SceneObject o)
    {
        if (IsUpToDate(o)) return;
        var list = ComponentLists.Rent();
        Flag(o, list);
        if (o.Rect?.Outer is { } outer) Layouts.MarkDirty(outer);
        if (o.ActiveInHierarchy) Raise(list);
        else Lower(list);
        ComponentLists.Return(list);
    }

    /// <summary>Calls `OnWake` on all components of the scene, and then `OnEnabled`.</summary>
    internal static void Raise(LoadedScene scene)
    {
        var list = ComponentLists.Rent();
        foreach (var root in scene.Objects)
            if (!IsUpToDate(root)) Flag(root, list);
        Raise(list);
        ComponentLists.Return(list);
    }

    static bool IsUpToDate(SceneObject o) => (o.State & ACTIVITY) == DueActivity(o);

    static ObjectState DueActivity(SceneObject o)
    {
        if (!o.ActiveSelf || o.Is(ObjectState.Dying)) return ObjectState.None;
        var above = o.Transform.Parent is { } parent ? parent.SceneObject.State & ACTIVITY : o.Home!.IsLive ? ObjectState.Active : ObjectState.None;
        return above == ObjectState.Active && o.Is(ObjectState.Sleeps) ? ObjectState.Asleep : above;
    }

    static void Flag(SceneObject o, List<Component> list)
    {
        o.State = o.State & ~ACTIVITY | DueActivity(o);
        for (int i = 0; i < o.Count; i++) list.Add(o.Components[i]);
        for (int i = 0; i < o.Transform.ChildCount; i++)
            if (o.Transform.Child(i).SceneObject is var child && !IsUpToDate(child)) Flag(child, list);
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
            if (!c.SceneObject.Is(ACTIVITY)) c.Halt();
        }
    }
}
