namespace Tarvenor.Engine;

/// <summary>Draws the cursor and the selection of a text field, and finds characters by their position.</summary>
sealed class TextCursor : Graphic
{
    const float BLINK_SECONDS = 0.5f, WIDTH = 2;

    Vector2 _home, _room;
    int _cursor, _anchor;
    double _shownAt;
    bool _visible, _multiLine;

    public Text Label;
    public Color SelectionColor;

    public void Show(int cursor, int anchor, bool multiLine)
    {
        (_cursor, _anchor) = (cursor, anchor);
        _shownAt = Time.UnscaledNow;
        _visible = true;
        _multiLine = multiLine;
        MarkMeshDirty();
        SlideLabel();
        TellInputMethod();
    }

    /// <summary>Returns the character position nearest to the pointer.</summary>
    public int IndexAt(PointerEvent e)
    {
        if (!Rects.ScreenToLocal(Own, e.Position, e.Camera, out var at)) return _cursor;
        int line = 0;
        while (line < Lines.Length - 1 && at.Y * Scale < Lines[line].Top - Lines[line].Height) line++;
        return IndexAt(line, at.X);
    }

    /// <summary>Returns the position some lines below or above another one.
    /// Before the first and after the last line, returns the start and the end of the text.</summary>
    public int Across(int index, int lines)
    {
        int line = LineOf(index) + lines;
        return line < 0 ? 0 : line >= Lines.Length ? Label.Value.Length : IndexAt(line, PlaceOf(index).X);
    }
    public int LineStart(int index) => Lines.Length == 0 ? 0 : Lines[LineOf(index)].Start;
    public int LineEnd(int index) => Lines.Length == 0 ? 0 : EndOf(LineOf(index));

    /// <summary>Stores the label's position without scrolling.</summary>
    protected override void OnWake() => _home = Own.AnchoredPosition;
    protected override void OnDisabled() => Own.AnchoredPosition = _home;

    /// <summary>The size of a new field is only known after its first layout.</summary>
    protected override void OnLateFrame()
    {
        if (Own.Rect.Size != _room) SlideLabel();
        bool visible = (Time.UnscaledNow - _shownAt) % (2 * BLINK_SECONDS) < BLINK_SECONDS;
        if (visible == _visible) return;
        _visible = visible;
        MarkMeshDirty();
    }

    protected override void Build(VertexBuilder v)
    {
        for (int line = 0; _cursor != _anchor && line < Lines.Length; line++)
        {
            int from = Math.Max(Math.Min(_cursor, _anchor), Lines[line].Start), to = Math.Min(Math.Max(_cursor, _anchor), EndOf(line));
            if (from < to) Add(v, PlaceOf(from), PlaceOf(to).X, Lines[line].Height / Scale, SelectionColor);
        }
        if (_visible) Add(v, PlaceOf(_cursor), PlaceOf(_cursor).X + WIDTH, LineHeight, Color);
    }

    static void Add(VertexBuilder v, Vector2 top, float right, float height, Color color) =>
        v.AddQuad(new(top.X, top.Y - height), new(right, top.Y), Vector2.Zero, Vector2.One, (Color32)color);

    /// <summary>Scrolls the label, so that the cursor is visible and no space is left empty while text is hidden on the other side.</summary>
    void SlideLabel()
    {
        var (room, at, slid) = (Own.Rect, PlaceOf(_cursor), Own.AnchoredPosition - _home);
        _room = room.Size;
        if (_multiLine)
        {
            float spare = Math.Max(0, room.Height - Label.Layout.PreferredHeight / Scale + slid.Y);
            slid.Y = Math.Min(Math.Max(0, slid.Y - spare), room.Max.Y - at.Y);
            slid.Y = Math.Max(slid.Y, Math.Min(room.Y, room.Max.Y - LineHeight) - at.Y + LineHeight);
        }
        else
        {
            float spare = Math.Max(0, room.Width - Label.Layout.PreferredWidth / Scale - slid.X);
            slid.X = Math.Max(room.X - at.X, Math.Min(Math.Min(0, slid.X + spare), room.Max.X - WIDTH - at.X));
        }
        Own.AnchoredPosition = _home + slid;
    }

    /// <summary>Input methods open their candidate list beside the cursor.</summary>
    void TellInputMethod()
    {
        var (camera, top) = (Label.Canvas?.PointerCamera, PlaceOf(_cursor));
        var from = Rects.WorldToScreen(Own.ToWorld(new(top.X, top.Y - LineHeight, 0)), camera);
        Host.Window.BeginText(Rect.FromMinMax(from, Rects.WorldToScreen(Own.ToWorld(new(top, 0)), camera) + Vector2.UnitX));
    }

    RectTransform Own => Label.SceneObject.Rect!;
    float LineHeight => Lines.Length == 0 ? Label.FontSize : Lines[LineOf(_cursor)].Height / Scale;
    ReadOnlySpan<TextLine> Lines => Label.Layout.Lines;
    float Scale => Label.Canvas?.PixelsPerUnit ?? 1;

    Vector2 PlaceOf(int index)
    {
        var letters = Label.Layout.Characters;
        return letters.Length == 0 ? Vector2.Zero : letters[Math.Min(index, letters.Length - 1)].Cursor / Scale;
    }

    int LineOf(int index)
    {
        int line = 0;
        while (line < Lines.Length - 1 && Lines[line + 1].Start <= index) line++;
        return line;
    }

    /// <summary>Returns the position before the space or line break at the end of the line.</summary>
    int EndOf(int line) => line == Lines.Length - 1 ? Label.Value.Length : Math.Max(Lines[line].Start, Lines[line + 1].Start - 1);

    int IndexAt(int line, float x)
    {
        if (Lines.Length == 0) return 0;
        int best = EndOf(line);
        for (int i = best - 1; i >= Lines[line].Start; i--)
        {
            var letter = Label.Layout.Characters[i];
            if (letter.Width > 0 && x * Scale < letter.Cursor.X + letter.Width / 2) best = i;
        }
        return best;
    }
}
