using System.Globalization;

namespace Tarvenor.Engine;

/// <summary>The editing state of a text: content, cursor and selection. It does not depend on the user interface.</summary>
sealed class TextEditor
{
    public string Text { get; private set; } = "";
    /// <summary>The cursor's position in UTF-16 units.</summary>
    public int Cursor { get; private set; }
    /// <summary>The fixed end of the selection. If it equals `Cursor`, nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Cursor, Anchor);
    public int End => Math.Max(Cursor, Anchor);
    public bool HasSelection => Cursor != Anchor;
    public string Selection => Text[Start..End];

    /// <summary>Keeps the cursor's position if the text is long enough.</summary>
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

    /// <summary>Selects the word at the position, or the spaces between two words, as a double click does.</summary>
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

    /// <summary>Replaces the selection by a text.</summary>
    public void Replace(string with)
    {
        int at = Start;
        Text = string.Concat(Text.AsSpan(0, at), with, Text.AsSpan(End));
        Go(at + with.Length);
    }

    /// <summary>Deletes the selection, or otherwise a character or word before or after the cursor.</summary>
    public void Delete(bool forwards, bool word)
    {
        if (!HasSelection) Cursor = forwards ? After(Cursor, word) : Before(Cursor, word);
        Replace("");
    }

    public void Step(bool forwards, bool word, bool select)
    {
        if (HasSelection && !select && !word) Go(forwards ? End : Start);       // the first step only clears the selection
        else Go(forwards ? After(Cursor, word) : Before(Cursor, word), select);
    }

    /// <summary>A grapheme cluster, such as a letter with accents or a composed emoji, counts as one step.</summary>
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

    /// <summary>Returns 0 for spaces, 1 for words and 2 for punctuation.</summary>
    static int KindOf(char c) => char.IsWhiteSpace(c) ? 0 : char.IsLetterOrDigit(c) || char.IsSurrogate(c) || c == '_' ? 1 : 2;
}
