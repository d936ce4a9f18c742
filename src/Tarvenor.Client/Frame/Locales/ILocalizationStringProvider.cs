namespace Tarvenor.Frame.Locales;

/// Where texts come from.
public interface ILocalizationStringProvider
{
    string GetString(string key, int count);
    bool KeyExists(string? key);
}
