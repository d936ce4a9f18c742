namespace Tarvenor.Engine;

/// <summary>A text input field. The label shows the text, and the hint is shown while it is empty.</summary>
public class InputField : Selectable, IPotentialDrag, IDrag
{
    readonly TextEditor _editor = new();
    [Authored] string _text = "";
    TextCursor? _cursor;
    string _composing = "", _before = "";
    /// <summary>`_isOffered` until the player clicks or types, if the window has offered the text to be replaced.</summary>
    bool _isOffered, _keepsSelection;

    /// <summary>Raised after each change, also for changes by code.</summary>
    public event Action<string>? Changed;
    /// <summary>Raised when the player has finished with Enter, with Escape (`Cancelled` is then true) or by leaving the field.</summary>
    public event Action<string>? Ended;
    /// <summary>Raised for Enter, after `Ended`. If no other field has got the keys then, the player can go on writing.</summary>
    public event Action<string>? Submitted;

    [field: Authored] public Text? Label { get; set; }
    [field: Authored] public SceneObject? Hint { get; set; }
    [field: Authored] public Color CursorColor { get; set; } = Color.White;
    [field: Authored] public Color SelectionColor { get; set; } = new(0.4f, 0.7f, 1, 0.4f);
    /// <summary>The maximum length in UTF-16 units; 0 for no limit.</summary>
    [field: Authored] public int CharacterLimit { get; set; }
    /// <summary>Enter adds a new line instead of finishing the input.</summary>
    [field: Authored] public bool MultiLine { get; set; }
    /// <summary>Gets what the player types at the end of this field once it is full.</summary>
    public InputField? Next { get; set; }
    [field: Authored]
    public ContentType ContentType
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            RefreshLabel();
        }
    }

    /// <summary>Called with the text, the position and the entered character. Returns the character to insert, or '\0' for none.</summary>
    public Func<string, int, char, char>? Validator { get; set; }

    public string Text { get => _text; set => Set(value, tell: true); }
    public void SetSilently(string text) => Set(text, tell: false);

    /// <summary>True while the player is typing in this field.</summary>
    public bool Focused { get; private set; }
    /// <summary>True if the last input was cancelled with Escape.</summary>
    public bool Cancelled { get; private set; }

    /// <summary>Gives the keys to the field, with the cursor at the end.</summary>
    public void Activate()
    {
        // A view that opens with the field may come before the field's own turn to be enabled.
        if (!Enabled || !SceneObject.ActiveInHierarchy || !IsInteractable) return;
        EventSystem.Current?.Selected = this;
        Begin();
    }

    /// <summary>As `Activate`, for a field that the player has not clicked: when its window opens, or when its text was refused.</summary>
    /// <param name="replaces">Typing replaces the text. False for words that the player has begun to write; numbers are replaced all the same.</param>
    public void Offer(bool replaces = true)
    {
        Activate();
        _editor.Go(0);
        _editor.Go(_text.Length, select: replaces || ContentType == ContentType.IntegerNumber);
        RefreshLabel();
        _before = _text;
        _isOffered = replaces;
    }

    /// <summary>Finishes the input and keeps the text.</summary>
    public void EndEditing()
    {
        if (!Focused) return;
        Focused = false;
        _composing = "";
        Host.Window.EndText();
        if (_cursor.Exists()) _cursor!.SceneObject.SetActive(false);
        RefreshLabel();
        Refresh();
        Ended.Raise(this, _text);
    }

    public void SelectAll()
    {
        _editor.SelectAll();
        RefreshLabel();
    }

    /// <summary>Updates the displayed text.</summary>
    public void RefreshLabel()
    {
        if (!Label.Exists()) return;
        string shown = _composing.Length == 0 ? _text : _text.Insert(_editor.Cursor, _composing);
        if (ContentType == ContentType.Password) shown = new string('•', shown.Length);
        Label!.Value = shown;
        if (Hint.Exists()) Hint!.SetActive(shown.Length == 0);
        if (!Focused) return;
        _cursor = _cursor.OrNone() ?? MakeCursor(Label);
        _cursor.SceneObject.SetActive(true);
        int at = _editor.Cursor + _composing.Length;
        _cursor.Show(at, _composing.Length > 0 ? at : _editor.Anchor, MultiLine);
    }

    /// <summary>True while an input method handles the keys.</summary>
    internal bool IsComposing => _composing.Length > 0;
    protected override bool IsInUse => Focused;
    /// <summary>Also true while `Submitted` is raised, unlike `Focused`.</summary>
    bool IsSelected => EventSystem.Current?.Selected == this;
    /// <summary>True if the player has changed the text since the field got the keys.</summary>
    bool HasTyped => _text != _before;

    public override PointerShape ShapeAt(PointerEvent e) => IsInteractable ? PointerShape.Text : PointerShape.Arrow;

    /// <summary>A click on a number selects it, so that typing replaces it. So does the first click on a text that was offered to be replaced.</summary>
    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (!IsInteractable) return;
        Activate();
        _keepsSelection = _isOffered || ContentType == ContentType.IntegerNumber;
        _isOffered = false;
        if (_cursor == null) return;
        int at = _cursor.IndexAt(e);
        if (_keepsSelection) _editor.SelectAll();
        else if (e.Clicks == 1) _editor.Go(at, select: Input.KeyHeld(Key.Shift));
        else if (e.Clicks == 2 && ContentType != ContentType.Password) _editor.SelectWord(at);
        else _editor.SelectAll();
        RefreshLabel();
    }
    public void OnPotentialDrag(PointerEvent e) => e.UseDragThreshold = false;
    public void OnDrag(PointerEvent e)
    {
        if (!Focused || _cursor == null || e.Clicks > 1 || _keepsSelection) return;
        _editor.Go(_cursor.IndexAt(e), select: true);
        RefreshLabel();
    }

    internal void OnText(string text)
    {
        _composing = "";
        Enter(text);
    }

    /// <summary>Shows the text of an input method that the player has not finished.</summary>
    internal void OnComposing(string text)
    {
        if (!Focused || _composing == text) return;
        _composing = text;
        RefreshLabel();
    }

    /// <summary>Returns false if the key is meant for the window.</summary>
    internal bool OnKey(Key key, KeyModifiers modifiers, bool repeated)
    {
        if (!Focused) return false;
        bool select = (modifiers & KeyModifiers.Shift) != 0, command = (modifiers & (KeyModifiers.Control | KeyModifiers.Super)) != 0;
        bool word = command || (modifiers & KeyModifiers.Alt) != 0;
        switch (key)
        {
            case Key.Enter when !MultiLine || command:
                if (!repeated) Submit();
                return true;
            case Key.Enter: Enter("\n"); return true;
            case Key.Escape: return Cancel();
            case Key.Left or Key.Right: _editor.Step(key == Key.Right, word, select); break;
            case Key.Up when _cursor != null: _editor.Go(_cursor.Across(_editor.Cursor, -1), select); break;
            case Key.Down when _cursor != null: _editor.Go(_cursor.Across(_editor.Cursor, 1), select); break;
            case Key.Home: _editor.Go(command || _cursor == null ? 0 : _cursor.LineStart(_editor.Cursor), select); break;
            case Key.End: _editor.Go(command || _cursor == null ? _text.Length : _cursor.LineEnd(_editor.Cursor), select); break;
            case Key.Backspace or Key.Delete: _editor.Delete(key == Key.Delete, word); break;
            case Key.A when command: _editor.SelectAll(); break;
            case Key.C when command: Copy(); break;
            case Key.X when command:
                if (Copy()) _editor.Replace("");
                break;
            case Key.V when command: Enter(Device.ReadText()); break;
            default: return true;
        }
        TakeOver();
        return true;
    }

    /// <summary>A field that is closed while the player is writing in it loses the keys.</summary>
    protected override void OnState(ControlState state, bool instant)
    {
        if (state == ControlState.Disabled && IsSelected) EventSystem.Current!.Selected = null;
    }

    internal override void Attach()
    {
        base.Attach();
        if (Label.Exists())
        {
            Label!.RichText = false;
            Label.Wrap = MultiLine;
            Label.Overflow = TextOverflow.Show;
        }
        if (!Focused) _editor.Set(_text);
        RefreshLabel();
    }
    internal override void Detach()
    {
        if (IsSelected) EventSystem.Current!.Selected = null;
        EndEditing();
        base.Detach();
    }

    internal void Begin()
    {
        if (Focused) return;
        Focused = true;
        Cancelled = false;
        _before = _text;
        _editor.Set(_text);
        _editor.Go(_text.Length);
        RefreshLabel();
        Refresh();
    }

    void Submit()
    {
        if (!HasTyped && !HasBeenSeen) return;          // Enter was meant for what was there before
        bool isAllSelected = _editor.Selection == _text;
        EndEditing();
        Submitted.Raise(this, _text);
        if (!IsSelected) return;
        if (Submitted != null) Offer(replaces: isAllSelected);          // after a second Enter, typing still replaces a refused text
        else EventSystem.Current!.Selected = null;
    }

    /// <summary>Returns false if the player has typed nothing, so that the key is meant for the window.</summary>
    bool Cancel()
    {
        bool hadTyped = HasTyped;
        Cancelled = true;
        Text = _before;
        EventSystem.Current?.Selected = null;
        EndEditing();
        return hadTyped;
    }

    void Enter(string added)
    {
        string rest = _editor.HasSelection ? _text.Remove(_editor.Start, _editor.End - _editor.Start) : _text;
        if (Next != null && rest.Length == CharacterLimit && _editor.Cursor == rest.Length)
        {
            Next.Activate();
            Next.SelectAll();
            Next.Enter(added);
            return;
        }
        string taken = TextRules.Filter(added, this, rest, _editor.Start);
        if (taken.Length > 0) _editor.Replace(taken);
        TakeOver();
    }

    bool Copy()
    {
        if (!_editor.HasSelection || ContentType == ContentType.Password) return false;
        Device.CopyText(_editor.Selection);
        return true;
    }

    void TakeOver()
    {
        _isOffered = false;
        if (_editor.Text == _text) RefreshLabel();
        else Set(_editor.Text, tell: true);
    }

    void Set(string text, bool tell)
    {
        if (text == _text) return;
        _text = text;
        _editor.Set(text);
        RefreshLabel();
        if (tell) Changed.Raise(this, text);
    }

    TextCursor MakeCursor(Text label)
    {
        var o = new SceneObject("Cursor", label.SceneObject, rect: true);
        o.Rect!.Pivot = label.SceneObject.Rect!.Pivot;
        o.Rect.Stretch();
        return o.Add<TextCursor>(c =>
        {
            c.Label = label;
            c.Color = CursorColor;
            c.SelectionColor = SelectionColor;
            c.PointerTarget = false;
        });
    }
}
