namespace Tarvenor.Frame.Locales;

/// Finds locales by name, or by the language of the operating system.
public static class LocaleHelper
{
    /// Returns `None` if the name does not match exactly.
    public static Locale Parse(string? text) => Enum.GetValues<Locale>().FirstOrDefault(l => l.ToString() == text, Locale.None);

    /// Returns the locale for the language of the operating system, or English if the game does not support it.
    public static Locale OfDevice() =>
        Enum.GetValues<Locale>().FirstOrDefault(l => l.ToString().StartsWith(Device.Language + "_", StringComparison.Ordinal), Locale.en_US);
}
