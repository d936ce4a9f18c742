using Tarvenor.Core;
using Tarvenor.Frame.Locales;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Localised texts and formatted values for the interface.</summary>
public static partial class UiTextTools
{
    /// <param name="count">Chooses the form for one or for many.</param>
    public static string Localize(string key, bool useCache = true, int count = 1) =>
        useCache ? LocalizationCache.GetString(key, count) : LocalizationManager.GetString(key, count);

    /// <summary>Fills a number into a text that has a singular and a plural form.</summary>
    public static string FillCount(string key, int count) => StringFormat.Format(Localize(key, true, count), FormatResourceValue(count));

    /// <summary>Looks up "prefix.key".</summary>
    public static string Localize(string prefix, string key, bool useCache, int count = 1) => Localize($"{prefix}.{key}", useCache, count);
}
