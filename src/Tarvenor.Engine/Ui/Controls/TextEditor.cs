using System.Globalization;

namespace Tarvenor.Engine;

/// A text with a cursor and a selection, and what keys do to them. Knows nothing of screens.
sealed class TextEditor
{
    public string Text { get; private set; } = "";
    /// Between which units the cursor stands.
    public int Cursor { get; private set; }
    /// Where the selection began; with the cursor there, nothing is selected.
    public int Anchor { get; private set; }

    public int Start => Math.Min(Cursor, Anchor);
    public int End => Math.Max(Cursor, Anchor);
    public bool HasSelection => Cursor != Anchor;
    public string Selection => Text[Start..End];

    /// The cursor stays where it is, if the text is long enough.
    public void Set(string text)
    {
        Text = text;
        Cursor = Math.Min(Cursor, text.Length);
        Anchor = Math.Min(Anchor, text.Length);
    }

    public void Go(int to, bool select = false)
    {
        Cursor = Math.Clamp(to, 0, Text.Length);
        if (!select) Anchor = Cursor;
    }

    public void SelectAll()
    {
        Anchor = 0;
        Cursor = Text.Length;
    }

    /// What a double click selects: a word, or the blanks between two.
    public void SelectWord(int at)
    {
        if (Text.Length == 0) return;
        at = Math.Clamp(at, 0, Text.Length - 1);
        int start = at, end = at + 1, kind = KindOf(Text[at]);
        while (start > 0 && KindOf(Text[start - 1]) == kind) start--;
        while (end < Text.Length && KindOf(Text[end]) == kind) end++;
        Anchor = start;
        Cursor = end;
    }

    /// Puts a text in the place of the selection.
    public void Replace(string with)
    {
        int at = Start;
        Text = string.Concat(Text.AsSpan(0, at), with, Text.AsSpan(End));
        Go(at + with.Length);
    }

    /// Deletes the selection, else one letter or word on that side.
    public void Delete(bool forwards, bool word)
    {
        if (!HasSelection) Cursor = forwards ? After(Cursor, word) : Before(Cursor, word);
        Replace("");
    }

    public void Step(bool forwards, bool word, bool select)
    {
        if (HasSelection && !select && !word) Go(forwards ? End : Start);       // the first step only leaves the selection
        else Go(forwards ? After(Cursor, word) : Before(Cursor, word), select);
    }

    /// A letter with all its accents, or an emoji of many parts, is one step.
    int After(int at, bool word)
    {
        if (at >= Text.Length) return Text.Length;
        if (!word) return at + StringInfo.GetNextTextElementLength(Text, at);
        while (at < Text.Length && KindOf(Text[at]) != 0) at++;
        while (at < Text.Length && KindOf(Text[at]) == 0) at++;
        return at;
    }

    int Before(int at, bool word)
    {
        if (at <= 0) return 0;
        if (word)
        {
            while (at > 0 && KindOf(Text[at - 1]) == 0) at--;
            int kind = at > 0 ? KindOf(Text[at - 1]) : 0;
            while (at > 0 && KindOf(Text[at - 1]) == kind) at--;
            return at;
        }
        int previous = 0;
        for (int next = 0; next < at; next += StringInfo.GetNextTextElementLength(Text, next)) previous = next;
        return previous;
    }

    /// 0 blanks, 1 words, 2 signs.
    static int KindOf(char c) => char.IsWhiteSpace(c) ? 0 : char.IsLetterOrDigit(c) || char.IsSurrogate(c) || c == '_' ? 1 : 2;
}
