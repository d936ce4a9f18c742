/*
 * Maps each `TvPlayerPrefsKey` to the name of its stored value and to the storage that holds it.
 * `TvPlayerPrefs` looks up the entry on each read and write, so the table alone decides whether a
 * value goes to the plain settings or to the store for secrets. Changing a name or a storage here
 * makes the client look elsewhere, and a value that a player already has then counts as missing.
 */
namespace Tarvenor.Frame.Prefs;

/// <summary>Under which name and where each value is stored. The names are those of files that players have.</summary>
public static class TVPlayerPrefsKeys
{
    /// <summary>
    /// An entry that names no storage gets `Default`, which `TvPlayerPrefs` treats as the plain
    /// settings; secrets must ask for `Secure` explicitly.
    /// </summary>
    public readonly record struct KeyEntry(string m_keyName, TvPlayerPrefsStorage m_storage = TvPlayerPrefsStorage.Default);

    /// <summary>
    /// Four `Final` keys repeat the name and storage of their plain counterparts, so both read and
    /// write one value: saving `FinalUserName` also changes `UserName`. Keep the storage of such a
    /// pair equal, or the two drift apart.
    /// </summary>
    static readonly Dictionary<TvPlayerPrefsKey, KeyEntry> s_keys = new()
    {
        [TvPlayerPrefsKey.AlreadyRated] = new("alreadyRated"),
        [TvPlayerPrefsKey.EncodedPassword] = new("encodedPass", TvPlayerPrefsStorage.Secure),
        [TvPlayerPrefsKey.FinalEncodedPassword] = new("encodedPass", TvPlayerPrefsStorage.Secure),
        [TvPlayerPrefsKey.FinalHostName] = new("inputDNS"),
        [TvPlayerPrefsKey.FinalUserName] = new("UserName", TvPlayerPrefsStorage.Secure),
        [TvPlayerPrefsKey.GameCenterAccountId] = new("gameCenterAccountId"),
        [TvPlayerPrefsKey.GameCenterUserName] = new("gameCenterUserName"),
        [TvPlayerPrefsKey.GoogleAccountDisplayName] = new("googleAccountDisplayName"),
        [TvPlayerPrefsKey.GoogleAccountEmail] = new("googleAccountEMail"),
        [TvPlayerPrefsKey.GoogleAccountId] = new("googleAccountId"),
        [TvPlayerPrefsKey.HostName] = new("inputDNS"),
        [TvPlayerPrefsKey.LastShopOfferDate] = new("lastShopOfferDate"),
        [TvPlayerPrefsKey.MasterLogin] = new("masterLogin"),
        [TvPlayerPrefsKey.PausedDate] = new("pausedDate"),
        [TvPlayerPrefsKey.Password] = new("password", TvPlayerPrefsStorage.Secure),
        [TvPlayerPrefsKey.RatingCancelledCount] = new("ratingCancelledCount"),
        [TvPlayerPrefsKey.RatingGuardianCount] = new("ratingGuardianCount"),
        [TvPlayerPrefsKey.MarchSetupTierListCollapsedStates] = new("marchSetupTierListCollapsedState"),
        [TvPlayerPrefsKey.StartupDataHash] = new("StaticStartupDataHash"),
        [TvPlayerPrefsKey.UserName] = new("UserName", TvPlayerPrefsStorage.Secure),
        [TvPlayerPrefsKey.PrefsVersion] = new("PrefsVersion", TvPlayerPrefsStorage.Secure),
        [TvPlayerPrefsKey.TaskListIsCollapsed] = new("TaskListIsCollapsed"),
        [TvPlayerPrefsKey.WasInCityAtLeastOnce] = new("WasInCityAtLeastOnce"),
        [TvPlayerPrefsKey.FinalPrefsVersion] = new("PrefsVersion", TvPlayerPrefsStorage.Secure),
        [TvPlayerPrefsKey.LastVipLoginStreakPopupTime] = new("LastVipLoginStreakPopupTime"),
        [TvPlayerPrefsKey.CityLoadCounter] = new("CityLoadCounter"),
        [TvPlayerPrefsKey.Market] = new("market", TvPlayerPrefsStorage.Secure),
        [TvPlayerPrefsKey.HasVisitedAllianceScreen] = new("hasVisitedAllianceScreen"),
        [TvPlayerPrefsKey.Locale] = new("Locale"),
        [TvPlayerPrefsKey.HostToConnect] = new("HostToConnect"),
        [TvPlayerPrefsKey.HostToConnectTimeStamp] = new("HostToConnectTimeStamp"),
        [TvPlayerPrefsKey.UncelebratedVip] = new("UncelebratedVip"),
    };

    /// <summary>
    /// Throws `KeyNotFoundException` for a key without an entry, so a new key needs its line in the
    /// table before its first use.
    /// </summary>
    public static KeyEntry GetKey(TvPlayerPrefsKey key) => s_keys[key];
    /// <summary>
    /// Returns a new list, which the caller may change without touching the table.
    /// </summary>
    public static List<TvPlayerPrefsKey> GetAllKeys() => [.. s_keys.Keys];
}
