namespace Tarvenor.Frame.Locales;

/// The languages that a player may choose. The content tool finds out which are far enough and lists them in a file.
public static class TranslatedLocales
{
    public const string FileName = "locales";
    /// Of the English texts.
    public const float LeastShare = 0.95f;

    public static IReadOnlyList<Locale> All =>
        BuiltIn.Text(FileName) is { } list ? [.. list.Text.Split('\n').Select(LocaleHelper.Parse)] : [Locale.en_US];
}
