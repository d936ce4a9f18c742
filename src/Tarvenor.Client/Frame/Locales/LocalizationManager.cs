namespace Tarvenor.Frame.Locales;

/// <summary>Looks up the texts that the client shows, by key and count.</summary>
public static class LocalizationManager
{
    /// <summary>Represents an empty text in the packages.</summary>
    public const string EMPTY_STRING_MARKER = "_E_S_";

    static ILocalizationStringProvider? m_localizationStringProvider;

    public static ILocalizationStringProvider GetProvider
    {
        get => m_localizationStringProvider ??= new LocalizationStringProviderInGame();
        set => throw new NotSupportedException("Only usable in the Editor!");
    }

    public static string GetString(string key, int count = 1, bool translateEmptyStringMarker = true) =>
        WithoutMarker(GetProvider.GetString(key, count), translateEmptyStringMarker);

    public static bool KeyExists(string? key) => GetProvider.KeyExists(key);

    internal static string WithoutMarker(string text, bool translate) => translate && text == EMPTY_STRING_MARKER ? "" : text;
}
