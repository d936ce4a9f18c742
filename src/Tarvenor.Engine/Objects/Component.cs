using System.Collections;

namespace Tarvenor.Engine;

/// <summary>A behaviour on a scene object. Subclasses override the hooks that they need, and need not call the base.</summary>
public abstract class Component : EngineObject
{
    internal TypeFacts Facts = null!;
    /// <summary>A sequence number from the last activation, which orders the callbacks within a frame; 0 while the component is disabled.</summary>
    internal int Turn;

    public SceneObject SceneObject { get; private set; } = null!;
    public Transform Transform => SceneObject.Transform;
    public override string Name { get => SceneObject.Name; set => SceneObject.Name = value; }

    /// <summary>Called once the authored values are set, even on an inactive object.</summary>
    protected virtual void OnAuthored() { }
    /// <summary>Called once, when the object is first active.</summary>
    protected virtual void OnWake() { }
    protected virtual void OnEnabled() { }
    /// <summary>Called once, before the component's first frame.</summary>
    protected virtual void OnFirstFrame() { }
    protected virtual void OnFrame() { }
    protected virtual void OnLateFrame() { }
    protected virtual void OnDisabled() { }
    /// <summary>Called on destruction, if `OnWake` has run.</summary>
    protected virtual void OnDestroyed() { }
    protected virtual void OnRectChanged() { }
    protected virtual void OnChildrenChanged() { }
    protected virtual void OnParentChanged() { }
    protected virtual void OnBecameVisible() { }

    public bool Enabled
    {
        get => Is(ObjectState.Enabled);
        set
        {
            if (value == Enabled || Is(ObjectState.Dying | ObjectState.Destroyed)) return;
            Mark(ObjectState.Enabled, value);
            if (!value) TurnOff();
            else if (!Is(ObjectState.Waking)) TurnOnIfDue();
        }
    }

    /// <summary>False until the component's own OnEnabled begins.</summary>
    public bool IsActiveAndEnabled => Is(ObjectState.On) && SceneObject.ActiveInHierarchy;

    public T Add<T>(Action<T>? authored = null) where T : Component, new() => SceneObject.Add(authored);
    public T GetOrAdd<T>() where T : Component, new() => SceneObject.GetOrAdd<T>();
    public T? Get<T>() where T : class => SceneObject.Get<T>();
    public T? GetInChildren<T>(bool inactive = false) where T : class => SceneObject.GetInChildren<T>(inactive);
    public T? GetInParents<T>(bool inactive = false) where T : class => SceneObject.GetInParents<T>(inactive);
    public void GetAll<T>(List<T> into) where T : class => SceneObject.GetAll(into);
    public void GetAllInChildren<T>(List<T> into, bool inactive = false) where T : class => SceneObject.GetAllInChildren(into, inactive);

    /// <summary>Starts a coroutine and runs it up to its first yield before returning.</summary>
    public virtual Routine StartCoroutine(IEnumerator steps)
    {
        MustExist();
        return Routines.Start(this, steps);
    }
    public virtual void StopCoroutine(Routine? routine) => routine?.Stop();
    public virtual void StopCoroutine(IEnumerator? steps)
    {
        if (steps != null) Routines.Stop(this, steps);
    }
    public virtual void StopAllCoroutines() => Routines.StopAll(this);

    // The engine's own components override these internal steps, so that their subclasses need not call the base of a hook.
    internal virtual void Attach() => MarkLayout();
    internal virtual void Detach() => MarkLayout();
    /// <summary>Called when the object is switched off, but not when it falls asleep.</summary>
    internal virtual void Halt() => Routines.StopAll(this);

    void MarkLayout()
    {
        if ((Facts.IsLayoutElement || (Facts.Carries & Carries.Layout) != 0) && SceneObject.Rect is { } rect) Layouts.MarkDirty(rect);
    }

    internal void Join(SceneObject owner, TypeFacts facts)
    {
        SceneObject = owner;
        Facts = facts;
        State |= ObjectState.Enabled;
    }

    internal void WakeIfDue()
    {
        if (Is(ObjectState.Woken | ObjectState.Dying | ObjectState.Destroyed) || !SceneObject.ActiveInHierarchy) return;
        State |= ObjectState.Woken;
        if (!Run(Hook.Wake)) Enabled = false;
    }

    internal void TurnOnIfDue()
    {
        if (Is(ObjectState.On | ObjectState.Dying | ObjectState.Destroyed) || !Is(ObjectState.Enabled)
            || !Is(ObjectState.Woken) || !SceneObject.ActiveInHierarchy) return;
        State |= ObjectState.On;
        App.Enter(this);
        Attach();
        Run(Hook.Enabled);
    }

    internal void TurnOff()
    {
        if (!Is(ObjectState.On)) return;
        State &= ~ObjectState.On;
        App.Leave(this);
        Detach();
        Run(Hook.Disabled);
    }

    /// <summary>Returns false if the hook threw. The exception is reported and does not affect other components.</summary>
    internal bool Run(Hook hook)
    {
        if (!Facts.Has(hook)) return true;
        try
        {
            switch (hook)
            {
                case Hook.Authored: OnAuthored(); break;
                case Hook.Wake: OnWake(); break;
                case Hook.Enabled: OnEnabled(); break;
                case Hook.FirstFrame: OnFirstFrame(); break;
                case Hook.Frame: OnFrame(); break;
                case Hook.LateFrame: OnLateFrame(); break;
                case Hook.Disabled: OnDisabled(); break;
                case Hook.Destroyed: OnDestroyed(); break;
                case Hook.RectChanged: OnRectChanged(); break;
                case Hook.ChildrenChanged: OnChildrenChanged(); break;
                case Hook.ParentChanged: OnParentChanged(); break;
                case Hook.BecameVisible: OnBecameVisible(); break;
            }
            return true;
        }
        catch (Exception e)
        {
            EngineLog.Report(e, this);
            return false;
        }
    }
}
