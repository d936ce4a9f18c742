namespace Tarvenor.Engine;

/// <summary>A node of a scene: a name, a transform and a list of components.</summary>
public sealed class SceneObject : EngineObject
{
    internal Component[] Components = [];
    internal int Count;
    /// <summary>The scene of a root object; children use their root's.</summary>
    internal LoadedScene? Home;
    internal Carries Carries;

    public SceneObject(string name, SceneObject? parent = null, bool rect = false) : this(name, parent, rect, null) { }

    internal SceneObject(string name, SceneObject? parent, bool rect, LoadedScene? home)
    {
        parent?.MustExist();
        Name = name;
        State = ObjectState.ActiveSelf;
        Transform = rect ? new RectTransform() : new Transform();
        Transform.Join(this, rect ? TypeFacts<RectTransform>.Value : TypeFacts<Transform>.Value);
        if (parent == null)
        {
            (home ?? Scenes.ForNewObjects).Take(this);
        }
        else
        {
            Layer = parent.Layer;
            Transform.Enter(parent.Transform);
        }
        Activation.Update(this);
    }

    public override string Name { get; set; }
    public string Tag { get; set; } = "";
    /// <summary>New objects inherit the layer of their parent.</summary>
    public int Layer { get; set; }
    public Transform Transform { get; }
    public RectTransform? Rect => Transform as RectTransform;
    /// <summary>Null for objects that survive scene loads, and for templates.</summary>
    public LoadedScene? Scene => Transform.Root.SceneObject.Home is { IsNamed: true } home ? home : null;

    public bool ActiveSelf => Is(ObjectState.ActiveSelf);
    public bool ActiveInHierarchy => Is(ObjectState.Active);
    /// <summary>True if the object is inactive only because it sleeps, or an object above it.</summary>
    public bool IsAsleep => Is(ObjectState.Asleep);

    public void SetActive(bool on)
    {
        MustExist();
        if (on == ActiveSelf || Is(ObjectState.Dying)) return;
        Mark(ObjectState.ActiveSelf, on);
        Activation.Update(this);
    }

    /// <summary>Deactivates the object for a while. Unlike `SetActive`, this ends no routine and no particle effect below it:
    /// they stand still, and go on when it wakes. Those that are started meanwhile begin then.</summary>
    public void Sleep() => SetSleeping(true);
    public void Wake() => SetSleeping(false);

    /// <summary>Removes the object from its scene, so that it exists until it is destroyed explicitly.</summary>
    public void SurviveLoads()
    {
        if (Transform.Parent != null) Transform.SetParent(null);
        Scenes.Survivors.Take(this);
        Activation.Update(this);
    }

    /// <summary>On an active object the component wakes and is enabled before this returns.</summary>
    public T Add<T>(Action<T>? authored = null) where T : Component, new()
    {
        MustExist();
        var component = new T();
        Insert(component, TypeFacts<T>.Value);
        authored?.Invoke(component);
        if (!Scenes.IsBuilding) component.Run(Hook.Authored);   // During a scene build, OnAuthored is deferred until the whole scene exists.
        if (!ActiveInHierarchy) return component;
        component.WakeIfDue();
        component.TurnOnIfDue();
        return component;
    }

    public T GetOrAdd<T>() where T : Component, new()
    {
        for (int i = 0; i < Count; i++)
            if (Components[i] is T found && !found.Is(ObjectState.Dying)) return found;
        return Add<T>();
    }

    public T? Get<T>() where T : class
    {
        for (int i = 0; i < Count; i++)
            if (Components[i] is T found) return found;
        return Transform as T;
    }

    public T? GetInChildren<T>(bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInHierarchy) return null;
        if (Get<T>() is { } own) return own;
        for (int i = 0; i < Transform.ChildCount; i++)
            if (Transform.Child(i).SceneObject.GetInChildren<T>(inactive) is { } found) return found;
        return null;
    }

    public T? GetInParents<T>(bool inactive = false) where T : class
    {
        for (var t = Transform; t != null; t = t.Parent)
            if ((inactive || t.SceneObject.ActiveInHierarchy) && t.SceneObject.Get<T>() is { } found) return found;
        return null;
    }

    public void GetAll<T>(List<T> into) where T : class
    {
        if (Transform is T own) into.Add(own);
        for (int i = 0; i < Count; i++)
            if (Components[i] is T found) into.Add(found);
    }

    public void GetAllInChildren<T>(List<T> into, bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInHierarchy) return;
        GetAll(into);
        for (int i = 0; i < Transform.ChildCount; i++) Transform.Child(i).SceneObject.GetAllInChildren(into, inactive);
    }

    void SetSleeping(bool on)
    {
        MustExist();
        Mark(ObjectState.Sleeps, on);
        Activation.Update(this);
    }

    internal void Insert(Component component, TypeFacts facts)
    {
        if (Count == Components.Length) Array.Resize(ref Components, Math.Max(1, Count * 2));
        Components[Count++] = component;
        if ((facts.Carries & ~Carries & Carries.Canvas) != 0) Transform.FrameChanged();
        Carries |= facts.Carries;
        component.Join(this, facts);
    }

    internal void Drop(Component component)
    {
        int at = Array.IndexOf(Components, component, 0, Count);
        Array.Copy(Components, at + 1, Components, at, --Count - at);
        Components[Count] = null!;
        var before = Carries;
        Carries = Carries.None;
        for (int i = 0; i < Count; i++) Carries |= Components[i].Facts.Carries;
        if (((before ^ Carries) & Carries.Canvas) != 0) Transform.FrameChanged();
    }
}
