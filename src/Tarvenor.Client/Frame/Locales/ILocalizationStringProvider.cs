namespace Tarvenor.Frame.Locales;

/// <summary>A source of texts.</summary>
public interface ILocalizationStringProvider
{
    string GetString(string key, int count);
    bool KeyExists(string? key);
}
