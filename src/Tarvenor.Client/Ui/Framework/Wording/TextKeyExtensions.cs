namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Extension methods for strings that are text keys.</summary>
public static class TextKeyExtensions
{
    /// <summary>The localised text of the key; empty for an empty key.</summary>
    public static string Localize(this string? key, bool useCache, int count) => string.IsNullOrEmpty(key) ? "" : UiTextTools.Localize(key, useCache, count);
}
