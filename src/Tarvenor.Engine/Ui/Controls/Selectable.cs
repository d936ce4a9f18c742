namespace Tarvenor.Engine;

/// <summary>Base class for controls that can be clicked. Their appearance is defined by an `IControlLook`.</summary>
public class Selectable : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerShape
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

    /// <summary>Also depends on the canvas groups above.</summary>
    public bool IsInteractable => _interactable && CanvasGroup.LetsInteract(Transform);
    public ControlState ControlState { get; private set; }
    /// <summary>False at first: an Enter may be meant for what was there before.</summary>
    internal bool HasBeenSeen => Time.UnscaledNow >= _shownAt + UntilSeen;

    /// <summary>Called when the state has changed, because of the pointer or the control's settings.</summary>
    protected virtual void OnState(ControlState state, bool instant) { }

    /// <summary>True if the control looks pressed although the pointer has left it.</summary>
    protected virtual bool IsInUse => false;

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
        Refresh();
    }
    public virtual void OnPointerUp(PointerEvent e)
    {
        _pressed = false;
        Refresh();
    }

    internal override void Attach()
    {
        _shownAt = Time.UnscaledNow;
        Refresh(instant: true, always: true);
    }
    internal override void Detach() => _inside = _pressed = false;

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
            : IsInUse || (_inside && _pressed) ? ControlState.Pressed
            : _inside || _pressed ? ControlState.Highlighted
            : ControlState.Normal;
        if (state == ControlState && !always) return;
        ControlState = state;
        OnState(state, instant);
        if (Transition == ControlTransition.None && state != ControlState.Disabled) state = ControlState.Normal;
        for (int i = 0; i < SceneObject.Count; i++)
            if (SceneObject.Components[i] is IControlLook look) look.Show(state, instant);
    }
}
