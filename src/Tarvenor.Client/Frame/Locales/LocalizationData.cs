using System.Diagnostics.CodeAnalysis;
using poSerializer;
using Key = poSerializer.Key;

namespace Tarvenor.Frame.Locales;

/// <summary>The texts of the current language.</summary>
public sealed class LocalizationData
{
    static LocalizationData? s_instance;

    readonly List<Package> m_localizationPackages = [];
    Locale m_currentLocale = Locale.None;
    Func<int, int>? m_currentPluralForm;

    static LocalizationData() => Statics.OnReset(Forget);

    LocalizationData() { }

    public static LocalizationData Instance => s_instance ??= new();

    /// <summary>The text that was returned for the last key that no package contains.</summary>
    public string LastError { get; private set; } = "";

    public string GetString(string key, int count)
    {
        int form = m_currentPluralForm?.Invoke(count) ?? 0;
        if (!TryGetLoca(key, out var loca)) return LastError;
        var values = loca.Values;
        if (loca.IsDevText)
        {
            if (count == 1 && values.Length > 0) return values[0] ?? "";
            if (values.Length > 1) return values[1] ?? "";
        }
        return values.ElementAtOrDefault(form) is { Length: > 0 } text ? text : $"!{key} Count {form} N/A";
    }

    public bool KeyExists(string key) => TryGetLoca(key, out var loca) && loca.Values is [{ Length: > 0 }, ..];

    /// <summary>Searches the packages in loading order.</summary>
    public bool TryGetLoca(string key, [NotNullWhen(true)] out Localization? loca)
    {
        int hash = Key.Hash(key);
        foreach (var package in m_localizationPackages)
            if (package.GetData(hash, out loca)) return true;
        LastError = $"!{key} N/A";
        loca = null;
        return false;
    }

    /// <summary>Does not replace the loaded packages. Load new ones after changing the language.</summary>
    public void SetLocale(Locale locale)
    {
        if (m_currentLocale == locale) return;
        m_currentLocale = locale;
        m_currentPluralForm = PluralForms.GetPluralForm(locale);
        LocalizationCache.Clear();
    }

    /// <summary>Uses the language of the operating system if none has been set.</summary>
    public Locale GetLocale()
    {
        if (m_currentLocale == Locale.None) SetLocale(LocaleHelper.OfDevice());
        return m_currentLocale;
    }

    /// <param name="packageName">"base", "enums" or "troops".</param>
    public void LoadBaseLanguage(string packageName) => LoadAsset(BuiltIn.Text($"{packageName}.{GetLocale()}"));

    public bool LoadAsset(TextAsset? asset)
    {
        if (asset == null) return false;
        var package = new Package();
        package.Read(new MemoryStream(asset.Bytes), useLocalizationCache: true);
        AddLoca(package);
        return true;
    }

    public void AddLoca(Package package)
    {
        m_localizationPackages.Add(package);
        LocalizationCache.Clear();      // it may contain errors for texts that now exist
    }

    public void ClearLanguagePackages()
    {
        m_localizationPackages.Clear();
        LocalizationCache.Clear();
    }

    static void Forget()
    {
        s_instance = null;
        LocalizationCache.Clear();
    }
}
