using System.Globalization;

namespace Tarvenor.Frame.Devices;

/// <summary>How numbers and dates are written: as the language of the game does it, whatever the machine speaks.</summary>
public static class VexelCultureInfo
{
    const string DEFAULT_LANGUAGE = "en-US";

    static readonly string[] s_cultures =
    [
        "af-ZA", "ar-AE", "eu-ES", "be-BY", "bg-BG", "ca-ES", "zh-CN", "cs-CZ", "da-DK", "nl-NL", DEFAULT_LANGUAGE, "et-EE", "fo-FO", "fi-FI",
        "fr-FR", "de-DE", "el-GR", "he-IL", "hr-HR", "hu-HU", "is-IS", "id-ID", "it-IT", "ja-JP", "ko-KR", "lv-LV", "lt-LT", "nb-NO", "pl-PL",
        "pt-PT", "ro-RO", "ru-RU", "sk-SK", "sl-SI", "es-ES", "sv-SE", "th-TH", "tr-TR", "uk-UA", "vi-VN",
    ];

    static volatile CultureInfo? s_cultureInfo;

    static VexelCultureInfo() => Statics.OnReset(() => s_cultureInfo = CultureInfo.DefaultThreadCurrentCulture = null);

    /// <summary>Texts are made on every thread.</summary>
    public static CultureInfo CurrentCulture => s_cultureInfo ??= Of(Device.Language);

    /// <summary>From now on everything is written so, also what the platform writes by itself.</summary>
    /// <param name="language">Two letters, as "en".</param>
    public static void SetCurrentCultureFromLocalizationLanguage(string language)
    {
        s_cultureInfo = Of(language);
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = s_cultureInfo;
    }

    /// <summary>The name of the culture, as "de-DE" for "de".</summary>
    public static string GetLanguageIso(string language) =>
        Array.Find(s_cultures, name => name.StartsWith(language + "-", StringComparison.Ordinal)) ?? DEFAULT_LANGUAGE;

    static CultureInfo Of(string language) => CultureInfo.GetCultureInfo(GetLanguageIso(language));
}
