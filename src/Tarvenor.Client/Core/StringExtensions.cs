using System.Globalization;
using System.Runtime.InteropServices;

namespace Tarvenor.Core;

/// <summary>What the game does with texts beyond the platform's own means.</summary>
public static class StringExtensions
{
    static readonly TextInfo s_textInfo = CultureInfo.GetCultureInfo("en-US").TextInfo;

    /// <summary>True in both directions: also for a text that is the first part of `value`.
    /// No extension, since the platform's test of this name is another one.</summary>
    public static bool StartsWith(string text, string value) =>
        text.Length > 0 && (text.StartsWith(value, StringComparison.Ordinal) || value.StartsWith(text, StringComparison.Ordinal));

    /// <summary>True in both directions: also for a text that is the last part of `value`.</summary>
    public static bool EndsWith(string text, string value) =>
        text.Length > 0 && (text.EndsWith(value, StringComparison.Ordinal) || value.EndsWith(text, StringComparison.Ordinal));

    public static string RemoveTrailingSlash(this string text) => EndsWith(text, "/") ? text[..^1] : text;
    public static string[] Explode(this string text, char separator, StringSplitOptions options) => text.Split(separator, options);
    public static string[] Explode(this string text, string separator, StringSplitOptions options) => text.Split(separator, options);

    /// <summary>Two bytes for each character, the low one first.</summary>
    public static byte[] ToByteArray(this string text) => MemoryMarshal.AsBytes(text.AsSpan()).ToArray();

    public static string ToTitleCase(this string text) => s_textInfo.ToTitleCase(s_textInfo.ToLower(text));
    public static bool ContainsIgnoreCase(this string text, string part) => text.Contains(part, StringComparison.OrdinalIgnoreCase);
    public static bool OrdinalCompareIgnoreCase(this string? text, string? other) => string.Equals(text, other, StringComparison.OrdinalIgnoreCase);
    public static string Concatenate(this string text, string second) => text + second;
    public static string SetPrefix(this string text, string prefix) => prefix + text;
    public static bool IsNullOrWhiteSpace(this string? text) => string.IsNullOrWhiteSpace(text);

    /// <summary>Returns the text with at most `limit` places. A character that only half fits, such as an emoji, is left out.</summary>
    public static string Cut(this string text, int limit)
    {
        int length = Math.Min(text.Length, limit);
        return text[..(length > 0 && char.IsHighSurrogate(text[length - 1]) ? length - 1 : length)];
    }

    public static string ReplaceTag(this string text, object? content) => StringFormat.Format(text, content);
    public static string ReplaceTags(this string text, object? first, object? second) => StringFormat.Format(text, first, second);

    /// <summary>Empty where there is no such place.</summary>
    public static string TryGet(this string[] texts, int index) => texts.GetArrayItemOrNull(index) ?? "";

    public static bool Contains(this string[] texts, string value) => Array.IndexOf(texts, value) >= 0;
}
