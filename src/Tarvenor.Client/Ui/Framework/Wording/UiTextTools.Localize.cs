using Tarvenor.Core;
using Tarvenor.Frame.Locales;

namespace Tarvenor.Ui.Framework.Wording;

/// Localised texts and formatted values for the interface.
public static partial class UiTextTools
{
    /// <param name="count">Chooses the form for one or for many.</param>
    public static string Localize(string key, bool useCache = true, int count = 1) =>
        useCache ? LocalizationCache.GetString(key, count) : LocalizationManager.GetString(key, count);

    /// Fills a number into a text that has a singular and a plural form.
    public static string FillCount(string key, int count) => StringFormat.Format(Localize(key, true, count), FormatResourceValue(count));

    /// Looks up "prefix.key".
    public static string Localize(string prefix, string key, bool useCache, int count = 1) => Localize($"{prefix}.{key}", useCache, count);
}
