namespace Tarvenor.Frame.Locales;

/// A source of texts.
public interface ILocalizationStringProvider
{
    string GetString(string key, int count);
    bool KeyExists(string? key);
}
