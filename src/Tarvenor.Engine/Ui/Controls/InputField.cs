namespace Tarvenor.Engine;

/// <summary>A text input field. The label shows the text, and the hint is shown while it is empty.</summary>
public class InputField : Selectable, IPotentialDrag, IDrag, ISubmit, IKeyboardTarget
{
    readonly TextEditor _editor = new();
    [Authored] string _text = "";
    TextCursor? _cursor;
    string _composing = "", _before = "";
    /// <summary>False between a click on a number and what the player then types, so that another click places the cursor.</summary>
    bool _selectsNumber;
    bool _keepsSelection, _isOffered;

    /// <summary>Raised after each change, also for changes by code.</summary>
    public event Action<string>? Changed;
    /// <summary>Raised when the player has finished with Enter, with Escape (`Cancelled` is then true) or by leaving the field.</summary>
    public event Action<string>? Ended;
    /// <summary>Raised for Enter, after `Ended`. If nothing else has got the focus then, the player can go on writing.</summary>
    public event Action<string>? Submitted;

    [field: Authored] public Text? Label { get; set; }
    [field: Authored] public SceneObject? Hint { get; set; }
    [field: Authored] public Color CursorColor { get; set; } = Color.White;
    [field: Authored] public Color SelectionColor { get; set; } = new(0.4f, 0.7f, 1, 0.4f);
    /// <summary>The maximum length in UTF-16 units; 0 for no limit.</summary>
    [field: Authored] public int CharacterLimit { get; set; }
    /// <summary>Enter adds a new line instead of finishing the input.</summary>
    [field: Authored] public bool MultiLine { get; set; }
    /// <summary>Gets what the player types once this field is full.</summary>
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
    /// <summary>As `Focused`, but false until the player has typed something if the field was offered to him, as after Enter.</summary>
    public bool IsWriting => HasTyped || (Focused && !_isOffered);
    /// <summary>True if the player has changed the text since the field got the keys, whether he has clicked it or it was offered to him.</summary>
    public bool HasTyped => Focused && (_text != _before || _composing != "");
    /// <summary>True if the last input was cancelled with Escape.</summary>
    public bool Cancelled { get; private set; }

    /// <summary>Sets the keyboard focus to the field, with the cursor at the end.</summary>
    public void Activate()
    {
        Select();
        Begin();
    }

    /// <summary>As `Activate`, for a field that the player has not clicked: when its window opens, or when its text was refused.
    /// Until he types, Escape still closes the window.</summary>
    /// <param name="replaces">Typing replaces the text. False for words that the player has begun to write; numbers are replaced all the same.</param>
    public void Offer(bool replaces = true)
    {
        Activate();
        _editor.Go(0);
        _editor.Go(_text.Length, select: replaces || ContentType == ContentType.IntegerNumber);
        RefreshLabel();
        _before = _text;
        _isOffered = _selectsNumber = true;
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
        Refresh(always: true);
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

    protected override bool SelectsOnPress => true;

    public override void OnSelect()
    {
        base.OnSelect();
        Begin();
    }
    public override void OnDeselect()
    {
        EndEditing();
        base.OnDeselect();
    }

    public void OnSubmit()
    {
        if (!Focused)
        {
            Begin();
            return;
        }
        if (!IsWriting && !HasBeenSeen) return;         // Enter was meant for what was there before
        bool isAllSelected = _editor.Selection == _text;
        EndEditing();
        Submitted.Raise(this, _text);
        if (!IsSelected) return;
        if (Submitted != null) Offer(replaces: isAllSelected);          // after a second Enter, typing still replaces a refused text
        else if (EventSystem.Current is { } events) events.Selected = null;
    }

    public override PointerShape ShapeAt(PointerEvent e) => IsInteractable ? PointerShape.Text : PointerShape.Arrow;

    /// <summary>A click on a number selects it, so that typing replaces it. Another one places the cursor if there is room for a digit.</summary>
    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (!IsInteractable) return;
        Begin();
        _keepsSelection = ContentType == ContentType.IntegerNumber && (_selectsNumber || _text.Length == CharacterLimit);
        _selectsNumber = false;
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

    bool IKeyboardTarget.TakesAll => Focused;

    void IKeyboardTarget.OnText(string text)
    {
        _composing = "";
        Enter(text);
    }

    void IKeyboardTarget.OnComposing(string text)
    {
        if (!Focused || _composing == text) return;
        _composing = text;
        RefreshLabel();
    }

    bool IKeyboardTarget.OnKey(Key key, KeyModifiers modifiers)
    {
        if (!Focused) return false;
        if (_composing.Length > 0) return true;             // the input method handles the keys
        bool select = (modifiers & KeyModifiers.Shift) != 0, command = (modifiers & (KeyModifiers.Control | KeyModifiers.Super)) != 0;
        bool word = command || (modifiers & KeyModifiers.Alt) != 0;
        switch (key)
        {
            case Key.Tab: return false;
            case Key.Enter when !MultiLine: return false;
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
        EndEditing();
        base.Detach();
    }

    /// <summary>A view that opens with the field may call it before the field's own turn to be enabled.</summary>
    void Begin()
    {
        if (Focused || !Enabled || !SceneObject.ActiveInHierarchy || !IsInteractable) return;
        Focused = true;
        Cancelled = _isOffered = false;
        _selectsNumber = true;
        _before = _text;
        _editor.Set(_text);
        _editor.Go(_text.Length);
        RefreshLabel();
        Refresh(always: true);
    }

    /// <summary>Returns false if the player has not begun to write, so that the key is meant for the window.</summary>
    bool Cancel()
    {
        bool wasWriting = IsWriting;
        Cancelled = true;
        Text = _before;
        if (EventSystem.Current is { } events) events.Selected = null;
        EndEditing();
        return wasWriting;
    }

    void Enter(string added)
    {
        string rest = _editor.HasSelection ? _text.Remove(_editor.Start, _editor.End - _editor.Start) : _text;
        if (Next != null && rest.Length == CharacterLimit)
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
        _selectsNumber = true;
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
