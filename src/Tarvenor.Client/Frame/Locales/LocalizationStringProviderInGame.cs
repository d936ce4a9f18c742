/*
 * Asks `LocalizationData.Instance` anew at each call, so it also follows a reset. `KeyExists` is
 * false for null or "".
 */
namespace Tarvenor.Frame.Locales;

/// <summary>Returns texts from the loaded packages.</summary>
public sealed class LocalizationStringProviderInGame : ILocalizationStringProvider
{
    public string GetString(string key, int count) => LocalizationData.Instance.GetString(key, count);
    public bool KeyExists(string? key) => !string.IsNullOrEmpty(key) && LocalizationData.Instance.KeyExists(key);
}
