namespace Tarvenor.Engine;

/// <summary>Gives the keys to the text field in use, also while a window lies above it. Enter and Escape belong to the window in front.</summary>
sealed class KeyboardFocus
{
    /// <summary>The text field in use. It leaves this place itself when it is disabled.</summary>
    public InputField? Selected
    {
        get => field.OrNone();
        set
        {
            if (field == value) return;
            var old = field.OrNone();
            field = value;
            old?.EndEditing();
            if (field == value) value?.Begin();         // whoever hears of the end may have chosen another one
        }
    }

    /// <summary>A press beside the field takes the keys from it, unless a window lies between them.</summary>
    public void OnPress(SceneObject? over)
    {
        if (Selected != null && over?.GetInParents<InputField>() != Selected && IsReachable(Selected)) Selected = null;
    }

    public void OnKey(Key key, KeyModifiers modifiers, bool repeated)
    {
        if (key is >= Key.Control or (>= Key.F1 and <= Key.F12)) return;            // modifier keys, and those that no control uses
        if (Selected is { IsComposing: true } || Use(key, modifiers, repeated)) Input.Swallow(key);
    }

    public void OnText(string text)
    {
        if (Selected is not { Focused: true } target) return;
        target.OnText(text);
        Input.SwallowText();
    }

    public void OnComposing(string text) => Selected?.OnComposing(text);

    /// <summary>Returns false if the key was not handled.</summary>
    bool Use(Key key, KeyModifiers modifiers, bool repeated)
    {
        if (key == Key.Tab) return (modifiers & ~KeyModifiers.Shift) == 0 && Step(backwards: modifiers != 0);
        if (key is not (Key.Enter or Key.Escape) || IsReachable(Selected)) return Selected?.OnKey(key, modifiers, repeated) == true;
        return key == Key.Enter ? Answer(repeated) : CloseList();
    }

    /// <summary>Presses the only answer of the window in front. Returns false if that has none.</summary>
    static bool Answer(bool repeated)
    {
        if (All<Button>().Find(static button => button.IsDefault && IsReachable(button)) is not { } answer) return false;
        if (!repeated && answer.HasBeenSeen) answer.Press();
        return true;
    }

    static bool CloseList()
    {
        var open = All<Dropdown>().Find(static list => list.IsOpen);
        open?.Close();
        return open != null;
    }

    /// <summary>Leads to the next or previous text field that a click would reach, in hierarchy order, and round at the ends.</summary>
    bool Step(bool backwards)
    {
        var fields = All<InputField>().FindAll(field => field == Selected || IsReachable(field));
        if (backwards) fields.Reverse();
        if (fields.Count == 0) return false;
        var next = fields[(fields.IndexOf(Selected!) + 1) % fields.Count];
        if (next == Selected) return true;
        next.Activate();
        if (!next.MultiLine) next.SelectAll();
        return true;
    }

    static List<T> All<T>() where T : class
    {
        List<T> all = [];
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Objects) root.GetAllInChildren(all);
        return all;
    }

    /// <summary>Returns true if a click on the middle of the control would reach it.</summary>
    static bool IsReachable(Selectable? control) => control is { IsActiveAndEnabled: true, IsInteractable: true, SceneObject.Rect: { } rect }
        && HitTest.FrontMost(HitTest.MiddleOf(rect), out _)?.GetInParents<Selectable>() == control;
}
