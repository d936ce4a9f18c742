namespace Tarvenor.Frame.Prefs;

public enum TvPlayerPrefsStorage
{
    /// The plain settings file.
    Default = 0,
    /// For the player's own eyes.
    Secure = 1,
}
