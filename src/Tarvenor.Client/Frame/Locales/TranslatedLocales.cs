namespace Tarvenor.Frame.Locales;

/// <summary>The languages that a player can choose. The content tool lists those whose translation is complete enough.</summary>
public static class TranslatedLocales
{
    public const string FileName = "locales";
    /// <summary>The required share of translated texts.</summary>
    public const float LeastShare = 0.95f;

    public static IReadOnlyList<Locale> All =>
        BuiltIn.Text(FileName) is { } list ? [.. list.Text.Split('\n').Select(LocaleHelper.Parse)] : [Locale.en_US];
}
