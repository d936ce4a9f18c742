namespace Tarvenor.Frame.Prefs;

public enum TvPlayerPrefsStorage
{
    /// <summary>The plain settings file.</summary>
    Default = 0,
    /// <summary>For the player's own eyes.</summary>
    Secure = 1,
}
