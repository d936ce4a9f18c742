using System.Globalization;

namespace Tarvenor.Engine;

/// <summary>Parses the tags b, i, size=N and color=#RRGGBB or #RRGGBBAA. They are not case-sensitive, and their values may be quoted.</summary>
static class Markup
{
    /// <summary>A closing tag belongs to the nearest open tag of its kind. Unclosed tags between them are displayed as text.</summary>
    public static void Read(ReadOnlySpan<char> text, List<MarkupTag> into)
    {
        into.Clear();
        for (int at = 0; Next(text, ref at) is { } tag; at = tag.End)
        {
            if (tag.Closes && Opening(into, tag.Kind) is >= 0 and var partner)
            {
                into[partner] = into[partner] with { Holds = true };
                tag = tag with { Holds = true };
                Forget(into, partner);
            }
            into.Add(tag);
        }
        into.RemoveAll(static tag => !tag.Holds);
    }

    /// <summary>Returns the first tag at or after a position.</summary>
    static MarkupTag? Next(ReadOnlySpan<char> text, ref int at)
    {
        for (; at < text.Length; at++)
        {
            int found = text[at..].IndexOf('<');
            if (found < 0) return null;
            at += found;
            int length = text[at..].IndexOf('>');
            if (length < 0) return null;
            if (TryParse(text.Slice(at + 1, length - 1), at, at + length + 1) is { } tag) return tag;
        }
        return null;
    }

    static MarkupTag? TryParse(ReadOnlySpan<char> inside, int start, int end)
    {
        bool closes = inside.StartsWith('/');
        if (closes) inside = inside[1..];
        int equals = inside.IndexOf('=');
        var name = equals < 0 ? inside : inside[..equals];
        var value = equals < 0 ? [] : Unquoted(inside[(equals + 1)..]);
        if (KindOf(name) is not { } kind || closes && equals >= 0) return null;
        var tag = new MarkupTag(start, end, kind, closes);
        if (closes) return tag;
        return kind switch
        {
            MarkupKind.Size => float.TryParse(value, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out float size) && size > 0
                ? tag with { Size = size }
                : null,
            MarkupKind.Color => Color.TryHex(value, out var color) ? tag with { Color = color } : null,
            _ => equals < 0 ? tag : null,
        };
    }

    static MarkupKind? KindOf(ReadOnlySpan<char> name) =>
        Is(name, "b") ? MarkupKind.Bold : Is(name, "i") ? MarkupKind.Italic : Is(name, "size") ? MarkupKind.Size : Is(name, "color") ? MarkupKind.Color : null;

    static bool Is(ReadOnlySpan<char> name, string wanted) => name.Equals(wanted, StringComparison.OrdinalIgnoreCase);

    static ReadOnlySpan<char> Unquoted(ReadOnlySpan<char> value) =>
        value.Length > 1 && value[0] is '"' or '\'' && value[^1] == value[0] ? value[1..^1] : value;

    static int Opening(List<MarkupTag> tags, MarkupKind kind)
    {
        int i = tags.Count - 1;
        while (i >= 0 && (tags[i].Closes || tags[i].Holds || tags[i].Kind != kind)) i--;
        return i;
    }

    /// <summary>Removes the open tags inside a completed pair, because they can no longer be closed.</summary>
    static void Forget(List<MarkupTag> tags, int partner)
    {
        for (int i = tags.Count - 1; i > partner; i--)
            if (!tags[i].Holds) tags.RemoveAt(i);
    }
}
