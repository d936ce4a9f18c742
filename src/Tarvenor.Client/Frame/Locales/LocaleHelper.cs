namespace Tarvenor.Frame.Locales;

/// <summary>Finds locales by name, or by the language of the operating system.</summary>
public static class LocaleHelper
{
    /// <summary>Returns `None` if the name does not match exactly.</summary>
    public static Locale Parse(string? text) => Enum.GetValues<Locale>().FirstOrDefault(l => l.ToString() == text, Locale.None);

    /// <summary>Returns the locale for the language of the operating system, or English if the game does not support it.</summary>
    public static Locale OfDevice() =>
        Enum.GetValues<Locale>().FirstOrDefault(l => l.ToString().StartsWith(Device.Language + "_", StringComparison.Ordinal), Locale.en_US);
}
