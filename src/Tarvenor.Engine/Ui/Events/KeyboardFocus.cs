namespace Tarvenor.Engine;

/// <summary>Manages the keyboard focus and dispatches keys to the focused object.</summary>
sealed class KeyboardFocus
{
    /// <summary>`_opened` is a window that has opened since the player has pressed or selected anything.</summary>
    SceneObject? _selected, _opened;
    /// <summary>What the player has used, each object once, the last at the end. Tab goes on from there.</summary>
    readonly List<SceneObject> _used = [];

    public SceneObject? Selected => _selected.OrNone();

    public void Select(SceneObject? o)
    {
        if (o == _selected) return;
        var old = _selected;
        _selected = o;
        if (o != null) NoteUsed(o);
        Messages.Send<IDeselect>(old);
        if (_selected == o) Messages.Send<ISelect>(o);
    }

    public void NoteOpened(SceneObject window) => _opened = window;

    /// <summary>Removes the focus from an object that has become inactive or was destroyed.</summary>
    public void Check()
    {
        if (_selected != null && !(_selected.Exists() && _selected.ActiveInHierarchy)) Select(null);
    }

    /// <summary>Removes the focus when another object is pressed.</summary>
    public void OnPress(SceneObject? over)
    {
        if (!TabOrder.IsIn(_selected, over)) Select(null);
        if (over == null) _used.Clear();
        NoteUsed(over);
    }

    public void OnKey(Key key, KeyModifiers modifiers, bool repeated)
    {
        if (key is >= Key.Control or (>= Key.F1 and <= Key.F12)) return;            // modifier keys, and those that no control uses
        if (key is Key.Enter or Key.Escape && !TabOrder.IsReachable(Selected))
        {
            if (key == Key.Escape) return;          // closes the window in front, not the input behind it
            if (Target is not InputField { HasTyped: true } && TabOrder.Default() is { } button)
            {
                // The keys stay with the field behind the window, where the player goes on.
                if (modifiers == 0 && !repeated && button.HasBeenSeen && Press(button.SceneObject)) Input.Swallow(key);
                return;
            }
        }
        var target = Target;
        if (target?.OnKey(key, modifiers) == true || Use(key, modifiers, repeated) || target is { TakesAll: true }) Input.Swallow(key);
    }

    public void OnText(string text)
    {
        if (Target is not { TakesAll: true } target) return;
        target.OnText(text);
        Input.SwallowText();
    }

    public void OnComposing(string text) => Target?.OnComposing(text);

    IKeyboardTarget? Target =>
        Selected is { ActiveInHierarchy: true } o && o.Get<IKeyboardTarget>() is Component { IsActiveAndEnabled: true } c ? (IKeyboardTarget)c : null;

    bool Use(Key key, KeyModifiers modifiers, bool repeated) => key switch
    {
        Key.Tab when (modifiers & ~KeyModifiers.Shift) == 0 => Step(backwards: modifiers != 0),
        Key.Enter or Key.Space when modifiers == 0 && !repeated => TabOrder.IsReachable(Selected) && Press(Selected),
        Key.Escape when !repeated => Messages.Send<ICancel>(Selected),
        _ => false,
    };

    static bool Press(SceneObject? control)
    {
        EventSystem.PressedByKey = control;
        return Messages.Send<ISubmit>(control);
    }

    void NoteUsed(SceneObject? o)
    {
        _opened = null;
        _used.RemoveAll(static used => !used.Exists());
        if (o == null) return;
        _used.Remove(o);
        _used.Add(o);
    }

    /// <summary>Returns the control to which Tab leads. If the player's last click hit none, or if its window or page is closed,
    /// this is one in the nearest part of the screen that has any.</summary>
    Selectable? Following(bool backwards)
    {
        if (Selected != null) return TabOrder.Next(Selected, backwards);
        if (_opened.OrNone() is { } window && TabOrder.First(window) is { } first) return first;
        var from = _used.FindLast(static used => used.Exists());
        if (from != null && from.GetInParents<Selectable>() is not { SceneObject.ActiveInHierarchy: true })
            for (var around = from.Transform.Parent; around != null; around = around.Parent)
                if (TabOrder.First(around.SceneObject, _used) is { } next) return next;
        return TabOrder.Next(from, backwards);
    }

    bool Step(bool backwards)
    {
        if (Following(backwards) is not { } next) return false;
        Select(next.SceneObject);
        if (next is InputField { MultiLine: false } field) field.SelectAll();
        next.GetInParents<ScrollView>()?.Show(next.SceneObject.Rect!);
        return true;
    }
}
