namespace Tarvenor.Frame.Locales;

/// Finds locales by name and by the player's system.
public static class LocaleHelper
{
    /// `None` unless it is exactly the name of a member.
    public static Locale Parse(string? text) => Enum.GetValues<Locale>().FirstOrDefault(l => l.ToString() == text, Locale.None);

    /// That of the system's language; English if the game does not speak it.
    public static Locale OfDevice() =>
        Enum.GetValues<Locale>().FirstOrDefault(l => l.ToString().StartsWith(Device.Language + "_", StringComparison.Ordinal), Locale.en_US);
}
