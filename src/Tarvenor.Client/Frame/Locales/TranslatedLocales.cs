namespace Tarvenor.Frame.Locales;

/// The languages that a player can choose. The content tool lists those whose translation is complete enough.
public static class TranslatedLocales
{
    public const string FileName = "locales";
    /// The required share of translated texts.
    public const float LeastShare = 0.95f;

    public static IReadOnlyList<Locale> All =>
        BuiltIn.Text(FileName) is { } list ? [.. list.Text.Split('\n').Select(LocaleHelper.Parse)] : [Locale.en_US];
}
