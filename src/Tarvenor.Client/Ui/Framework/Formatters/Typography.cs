using System.Globalization;
using System.Text;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Capitals and small capitals by markup. Existing tags are left intact.</summary>
static class Typography
{
    public static string Upper(string text, CultureInfo culture) => string.Create(text.Length, (text, culture), static (upper, from) =>
    {
        bool inTag = false;
        for (int i = 0; i < upper.Length; i++)
        {
            inTag |= from.text[i] == '<';
            upper[i] = Upper(from.text[i], inTag, from.culture);
            inTag &= from.text[i] != '>';
        }
    });

    /// <summary>Sets the first letter of each word and all digits in the given size.</summary>
    public static string LargeInitials(string text, int size)
    {
        var made = new StringBuilder();
        bool inTag = false, afterSpace = true;
        foreach (char c in text)
        {
            inTag |= c == '<';
            if (!inTag && (afterSpace || char.IsDigit(c))) made.Append("<size=").Append(size).Append('>').Append(c).Append("</size>");
            else made.Append(c);
            afterSpace = char.IsWhiteSpace(c);
            inTag &= c != '>';
        }
        return made.ToString();
    }

    /// <summary>Turns lower-case letters into capitals of the given size.</summary>
    public static string SmallCapitals(string text, int size)
    {
        var made = new StringBuilder();
        bool inTag = false, isSmall = false;
        foreach (char c in text)
        {
            inTag |= c == '<';
            bool wantsSmall = !inTag && char.IsLower(c);
            if (wantsSmall && !isSmall) made.Append("<size=").Append(size).Append('>');
            if (!wantsSmall && isSmall) made.Append("</size>");
            isSmall = wantsSmall;
            made.Append(Upper(c, inTag, CultureInfo.CurrentCulture));
            inTag &= c != '>';
        }
        return isSmall ? made.Append("</size>").ToString() : made.ToString();
    }

    /// <summary>Tags use the invariant culture, because Turkish would turn "i" into "İ".</summary>
    static char Upper(char c, bool inTag, CultureInfo culture) => inTag ? char.ToUpperInvariant(c) : char.ToUpper(c, culture);
}
