namespace Tarvenor.Engine;

/// <summary>Base class for controls that can be clicked or have the keyboard focus. Their appearance is defined by an `IControlLook`.</summary>
public class Selectable : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerShape, ISelect, IDeselect
{
    /// <summary>In seconds: the time that the player gets to see what Enter will do.</summary>
    const double UntilSeen = 0.5;

    [Authored] bool _interactable = true;
    bool _inside, _pressed;
    double _shownAt;

    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            Refresh();
        }
    }

    [field: Authored]
    public ControlTransition Transition
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Refresh(always: true);
        }
    } = ControlTransition.Looks;

    /// <summary>Enter presses the control in a window that has just opened, unless the player is writing. It does not do so at once,
    /// because he may have pressed Enter for what was there before.</summary>
    [field: Authored] public bool IsDefault { get; set; }
    /// <summary>Tab leads to the other controls beside it first.</summary>
    [field: Authored] public bool IsLastChoice { get; set; }

    /// <summary>Also depends on the canvas groups above.</summary>
    public bool IsInteractable => _interactable && CanvasGroup.LetsInteract(Transform);
    /// <summary>True if the control has the keyboard focus.</summary>
    public bool IsSelected { get; private set; }
    public ControlState ControlState { get; private set; }
    internal bool HasBeenSeen => Time.UnscaledNow >= _shownAt + UntilSeen;

    public void Select()
    {
        if (EventSystem.Current is { } events) events.Selected = SceneObject;
    }

    /// <summary>Called when the state has changed, because of the pointer, the keyboard focus or the control's settings.</summary>
    protected virtual void OnState(ControlState state, bool instant) { }

    /// <summary>True if a click sets the keyboard focus. By default only Tab does, so that Enter does not repeat a click by accident.</summary>
    protected virtual bool SelectsOnPress => false;

    public virtual PointerShape ShapeAt(PointerEvent e) => IsInteractable ? PointerShape.Hand : PointerShape.Arrow;

    public virtual void OnPointerEnter(PointerEvent e)
    {
        _inside = true;
        Refresh();
    }
    public virtual void OnPointerExit(PointerEvent e)
    {
        _inside = false;
        Refresh();
    }
    public virtual void OnPointerDown(PointerEvent e)
    {
        if (!IsInteractable) return;
        _pressed = true;
        if (SelectsOnPress) Select();
        Refresh();
    }
    public virtual void OnPointerUp(PointerEvent e)
    {
        _pressed = false;
        Refresh();
    }
    public virtual void OnSelect()
    {
        IsSelected = true;
        Refresh(always: true);
    }
    public virtual void OnDeselect()
    {
        IsSelected = false;
        Refresh(always: true);
    }

    /// <summary>Highlights the control as if the pointer were over it.</summary>
    internal void Light(bool on)
    {
        _inside = on;
        Refresh();
    }

    internal override void Attach()
    {
        IsSelected = EventSystem.Current?.Selected == SceneObject;
        _shownAt = Time.UnscaledNow;
        Refresh(instant: true, always: true);
    }
    internal override void Detach()
    {
        _inside = _pressed = false;
        if (IsSelected && EventSystem.Current is { } events) events.Selected = null;
        IsSelected = false;
    }

    /// <summary>Updates all controls below the object after a canvas group has changed.</summary>
    internal static void RefreshAll(Transform t)
    {
        var o = t.SceneObject;
        for (int i = 0; i < o.Count; i++)
            if (o.Components[i] is Selectable { IsActiveAndEnabled: true } control) control.Refresh();
        for (int i = 0; i < t.ChildCount; i++) RefreshAll(t.Child(i));
    }

    /// <summary>Notifies the look if the state has changed.</summary>
    internal void Refresh(bool instant = false, bool always = false)
    {
        var state = !IsInteractable ? ControlState.Disabled
            : _inside && _pressed ? ControlState.Pressed
            : _inside || _pressed ? ControlState.Highlighted
            : ControlState.Normal;
        if (state == ControlState && !always) return;
        ControlState = state;
        OnState(state, instant);
        if (Transition == ControlTransition.None && state != ControlState.Disabled) state = ControlState.Normal;
        for (int i = 0; i < SceneObject.Count; i++)
            if (SceneObject.Components[i] is IControlLook look) look.Show(state, IsSelected, instant);
    }
}
