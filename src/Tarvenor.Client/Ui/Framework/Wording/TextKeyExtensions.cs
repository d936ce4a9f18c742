namespace Tarvenor.Ui.Framework.Wording;

/// Extension methods for strings that are text keys.
public static class TextKeyExtensions
{
    /// The localised text of the key; empty for an empty key.
    public static string Localize(this string? key, bool useCache, int count) => string.IsNullOrEmpty(key) ? "" : UiTextTools.Localize(key, useCache, count);
}
