/*
 * Goes through the added text one character at a time, with a surrogate pair counting as one, and
 * keeps what `Check` lets through until the field's limit is reached.
 */
using System.Text;

namespace Tarvenor.Engine;

/// <summary>Filters typed or pasted text for a field.</summary>
static class TextRules
{
    public static string Filter(string added, InputField field, string text, int at)
    {
        var taken = new StringBuilder(added.Length);
        // Negative if the text is already longer than the limit; the loop then stops at once and
        // nothing is added.
        int room = field.CharacterLimit > 0 ? field.CharacterLimit - text.Length : int.MaxValue;
        for (int i = 0; i < added.Length; i++)
        {
            int units = char.IsSurrogatePair(added, i) ? 2 : 1;
            if (taken.Length + units > room) break;
            int before = taken.Length;
            for (int unit = 0; unit < units; unit++)
            {
                char c = Check(added[i + unit], field, text, at + taken.Length);
                if (c != '\0') taken.Append(c);
            }
            if (taken.Length - before != units) taken.Length = before;          // removes half a surrogate pair
            i += units - 1;
        }
        return taken.ToString();
    }

    static char Check(char c, InputField field, string text, int at)
    {
        if (c is '\t' or '\u2028' or '\u2029') c = ' ';
        // A carriage return is dropped by the next check, so "a\r\nb" pasted into a single-line
        // field becomes "a b" with one space.
        if (c == '\n' && !field.MultiLine) c = ' ';
        if (char.IsControl(c) && c != '\n') return '\0';
        if (field.ContentType == ContentType.IntegerNumber && !char.IsAsciiDigit(c) && !(c == '-' && at == 0 && !text.StartsWith('-'))) return '\0';
        return field.Validator?.Invoke(text, at, c) ?? c;
    }
}
