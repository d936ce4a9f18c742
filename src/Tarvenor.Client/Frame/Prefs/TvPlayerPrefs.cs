/*
 * Stores the client's remembered values, each as text under the name and in the storage that
 * `TVPlayerPrefsKeys` gives. Properties convert between their type and text through a few static
 * helpers, and since nothing is cached here, each read goes to the store. Setters built on
 * `SaveString` and `SaveInt` leave the call of `Save` to the caller, while those built on
 * `SaveNow` save at once. The constructor must run first, because it clears the credentials if no
 * version has been stored yet.
 */
using System.Globalization;

namespace Tarvenor.Frame.Prefs;

/// <summary>Keeps everything as text, in the plain settings or in the store for secrets.</summary>
public sealed class TvPlayerPrefs : ITvPlayerPrefs
{
    /// <summary>
    /// Must stay above 0, or the constructor would set up the values again at each start.
    /// </summary>
    const int PREFS_VERSION = 1;
    const int HOST_TO_CONNECT_SECONDS = 15;
    /// <summary>
    /// The largest number stands for "no pause", so a missing value and a reset one read the same.
    /// </summary>
    const long NO_PAUSE = long.MaxValue;
    /// <summary>Marks a local time in a stored date.</summary>
    const long LOCAL_KIND = long.MinValue;
    /// <summary>
    /// Keeps the low 62 bits, which hold the ticks, and drops the two high bits, which hold the
    /// kind of date. Without it a stored local date would be a negative number, which `DateTime`
    /// rejects.
    /// </summary>
    const long TICKS_MASK = 0x3FFFFFFFFFFFFFFF;

    public TvPlayerPrefs()
    {
        // A version above 0 shows that the values were set up in an earlier run, so they stay as
        // they are.
        if (PrefsVersion > 0) return;
        // Version 0 means that none is stored or that its text is no number. A negative version
        // skips this step: the credentials stay and only the version is replaced.
        if (PrefsVersion == 0) EncodedPassword = UserName = Password = HostName = "";
        PrefsVersion = PREFS_VERSION;
        Save();
    }

    public int PrefsVersion { get => LoadInt(TvPlayerPrefsKey.PrefsVersion); set => SaveInt(TvPlayerPrefsKey.PrefsVersion, value); }
    public int FinalPrefsVersion { get => LoadInt(TvPlayerPrefsKey.FinalPrefsVersion); set => SaveInt(TvPlayerPrefsKey.FinalPrefsVersion, value); }
    public string EncodedPassword { get => LoadString(TvPlayerPrefsKey.EncodedPassword); set => SaveString(TvPlayerPrefsKey.EncodedPassword, value); }
    public string FinalEncodedPassword
    {
        get => LoadString(TvPlayerPrefsKey.FinalEncodedPassword); set =>
        SaveString(TvPlayerPrefsKey.FinalEncodedPassword, value);
    }
    public string FinalHostName { get => LoadString(TvPlayerPrefsKey.FinalHostName); set => SaveString(TvPlayerPrefsKey.FinalHostName, value); }
    public string FinalUserName { get => LoadString(TvPlayerPrefsKey.FinalUserName); set => SaveString(TvPlayerPrefsKey.FinalUserName, value); }
    public string GameCenterAccountId
    {
        get => LoadString(TvPlayerPrefsKey.GameCenterAccountId); set =>
        SaveString(TvPlayerPrefsKey.GameCenterAccountId, value);
    }
    public string GameCenterUserName { get => LoadString(TvPlayerPrefsKey.GameCenterUserName); set => SaveString(TvPlayerPrefsKey.GameCenterUserName, value); }
    public string GoogleAccountDisplayName
    {
        get => LoadString(TvPlayerPrefsKey.GoogleAccountDisplayName); set =>
        SaveString(TvPlayerPrefsKey.GoogleAccountDisplayName, value);
    }
    public string GoogleAccountEmail { get => LoadString(TvPlayerPrefsKey.GoogleAccountEmail); set => SaveString(TvPlayerPrefsKey.GoogleAccountEmail, value); }
    public string GoogleAccountId { get => LoadString(TvPlayerPrefsKey.GoogleAccountId); set => SaveString(TvPlayerPrefsKey.GoogleAccountId, value); }
    public string HostName { get => LoadString(TvPlayerPrefsKey.HostName); set => SaveString(TvPlayerPrefsKey.HostName, value); }
    public int MasterLogin { get => LoadInt(TvPlayerPrefsKey.MasterLogin); set => SaveInt(TvPlayerPrefsKey.MasterLogin, value); }
    public string Password { get => LoadString(TvPlayerPrefsKey.Password); set => SaveString(TvPlayerPrefsKey.Password, value); }
    public string StartupDataHash { get => LoadString(TvPlayerPrefsKey.StartupDataHash); set => SaveString(TvPlayerPrefsKey.StartupDataHash, value); }
    public string UserName { get => LoadString(TvPlayerPrefsKey.UserName); set => SaveString(TvPlayerPrefsKey.UserName, value); }
    public string Market { get => LoadString(TvPlayerPrefsKey.Market); set => SaveString(TvPlayerPrefsKey.Market, value); }
    public string Locale { get => LoadString(TvPlayerPrefsKey.Locale); set => SaveString(TvPlayerPrefsKey.Locale, value); }
    public int CityLoadCounter { get => LoadInt(TvPlayerPrefsKey.CityLoadCounter); set => SaveInt(TvPlayerPrefsKey.CityLoadCounter, value); }
    public bool HasVisitedAllianceScreen
    {
        get => LoadInt(TvPlayerPrefsKey.HasVisitedAllianceScreen) > 0; set =>
        SaveInt(TvPlayerPrefsKey.HasVisitedAllianceScreen, value ? 1 : 0);
    }
    /// <summary>
    /// Connected means that an account id is stored; the name alone does not count.
    /// </summary>
    public bool IsAccountConnectedToGameCenter => GameCenterAccountId.Length > 0;
    public bool IsAccountConnectedToGoogle => GoogleAccountId.Length > 0;

    public string HostToConnect
    {
        // The choice expires by itself. Stored at second 1000, it is returned through second 1014;
        // at 1015 the sum is no longer greater and the result is empty.
        get => LoadInt(TvPlayerPrefsKey.HostToConnectTimeStamp) + HOST_TO_CONNECT_SECONDS > LocalSeconds ? LoadString(TvPlayerPrefsKey.HostToConnect) : "";
        set
        {
            SaveString(TvPlayerPrefsKey.HostToConnect, value);
            // An empty host gets time 0, so it has expired at once. Both times come from
            // `LocalSeconds` and must keep using the same clock.
            SaveInt(TvPlayerPrefsKey.HostToConnectTimeStamp, value.Length == 0 ? 0 : (int)LocalSeconds);
        }
    }

    public DateTime LastShopOfferDay
    {
        // Without a stored date the year 1601 is returned, which lies before any real offer day.
        get => new DateTime(LoadLong(TvPlayerPrefsKey.LastShopOfferDate, new DateTime(1601, 1, 1).Ticks) & TICKS_MASK, DateTimeKind.Utc).ToLocalTime();
        // Cuts the time of day in local time first, then converts. At UTC+2, 10 May 15:00 becomes
        // 10 May 00:00 and is stored as 9 May 22:00 UTC; reading turns that back into local
        // midnight.
        set => SaveNow(TvPlayerPrefsKey.LastShopOfferDate, value.Date.ToUniversalTime().Ticks | LOCAL_KIND);
    }
    public long LastVipLoginStreakPopupTime
    {
        get => LoadLong(TvPlayerPrefsKey.LastVipLoginStreakPopupTime, 0); set =>
        SaveNow(TvPlayerPrefsKey.LastVipLoginStreakPopupTime, value);
    }
    public long UncelebratedVip { get => LoadLong(TvPlayerPrefsKey.UncelebratedVip, 0); set => SaveNow(TvPlayerPrefsKey.UncelebratedVip, value); }
    public long PausedServerTime { get => LoadLong(TvPlayerPrefsKey.PausedDate, NO_PAUSE); set => SaveNow(TvPlayerPrefsKey.PausedDate, value); }
    public bool TaskListIsCollapsed
    {
        // A missing value counts as 1, so the list starts out collapsed.
        get => LoadInt(TvPlayerPrefsKey.TaskListIsCollapsed, 1) != 0; set =>
        SaveNow(TvPlayerPrefsKey.TaskListIsCollapsed, value ? 1 : 0);
    }
    public bool AlreadyRated { get => LoadInt(TvPlayerPrefsKey.AlreadyRated) == 1; set => SaveNow(TvPlayerPrefsKey.AlreadyRated, value ? 1 : 0); }
    public int RatingGuardianCount { get => LoadInt(TvPlayerPrefsKey.RatingGuardianCount); set => SaveNow(TvPlayerPrefsKey.RatingGuardianCount, value); }
    public int RatingCancelledCount { get => LoadInt(TvPlayerPrefsKey.RatingCancelledCount); set => SaveNow(TvPlayerPrefsKey.RatingCancelledCount, value); }
    public bool WasInCityAtLeastOnce
    {
        // Stored as the text "True" or "False", unlike the other flags, which are 1 or 0.
        // `LoadInt` would take it for no number.
        get => LoadString(TvPlayerPrefsKey.WasInCityAtLeastOnce) == bool.TrueString;
        set => SaveString(TvPlayerPrefsKey.WasInCityAtLeastOnce, value.ToString());
    }

    /// <summary>
    /// Seconds since 1970 on the local clock, not in UTC, so only differences between two of these
    /// values on one device mean anything.
    /// </summary>
    static long LocalSeconds => (long)(DateTime.Now - new DateTime(1970, 1, 1)).TotalSeconds;

    public void SetMarchSetupTierListCollapsed(int tier, bool collapsed)
    {
        // One number holds the states of all tiers, so it is read first and only the bit of this
        // tier changes. With tiers 1 and 3 collapsed it is 5; expanding tier 1 leaves 4.
        int mask = LoadInt(TvPlayerPrefsKey.MarchSetupTierListCollapsedStates);
        SaveNow(TvPlayerPrefsKey.MarchSetupTierListCollapsedStates, collapsed ? mask | Bit(tier) : mask & ~Bit(tier));
    }
    public bool IsMarchSetupTierListCollapsed(int tier) => (LoadInt(TvPlayerPrefsKey.MarchSetupTierListCollapsedStates) & Bit(tier)) != 0;
    /// <summary>
    /// Tiers count from 1: tier 1 is bit value 1, tier 3 is 4.
    /// </summary>
    static int Bit(int tier) => 1 << (tier - 1);

    public void ResetPausedServerTime() => PausedServerTime = NO_PAUSE;
    public void ResetGoogleAccountData()
    {
        GoogleAccountId = GoogleAccountEmail = GoogleAccountDisplayName = "";
        Save();
    }
    public void ResetGameCenterAccountData()
    {
        GameCenterAccountId = GameCenterUserName = "";
        Save();
    }
    public void ResetPlayerCredentials()
    {
        // Also empties the `Final` values of user name, password and host name, which share their
        // stored names with these.
        UserName = EncodedPassword = Password = HostName = Market = "";
        Save();
    }
    public void Save() => Settings.Save();

    static string LoadString(TvPlayerPrefsKey key, string fallback = "")
    {
        var entry = TVPlayerPrefsKeys.GetKey(key);
        // Only a secret that is missing altogether gets the fallback here; an empty one is
        // returned as it is.
        return entry.m_storage == TvPlayerPrefsStorage.Secure ? SecureStore.Load(entry.m_keyName) ?? fallback : Settings.GetText(entry.m_keyName, fallback);
    }

    static void SaveString(TvPlayerPrefsKey key, string value)
    {
        var entry = TVPlayerPrefsKeys.GetKey(key);
        if (entry.m_storage == TvPlayerPrefsStorage.Secure) SecureStore.Save(entry.m_keyName, value);
        else Settings.SetText(entry.m_keyName, value);
    }

    /// <summary>
    /// Numbers beyond the range of an int are cut to its limits instead of wrapping round:
    /// 3000000000 becomes 2147483647.
    /// </summary>
    static int LoadInt(TvPlayerPrefsKey key, int fallback = 0) => (int)Math.Clamp(LoadLong(key, fallback), int.MinValue, int.MaxValue);

    /// <summary>What somebody wrote by hand may be no number: then the value counts as missing.</summary>
    static long LoadLong(TvPlayerPrefsKey key, long fallback)
    {
        string text = LoadString(key);
        // Missing and empty text both end here, without a warning.
        if (text.Length == 0) return fallback;
        // Accepts digits with an optional leading sign, whatever the player's language: "-5" is
        // read, "1.5" and "1,000" are not.
        if (long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long value)) return value;
        EngineLog.Write(LogLevel.Warning, nameof(TvPlayerPrefs), "The setting {0} is no number", key);        // read before the tagged log has a sink
        return fallback;
    }

    static void SaveInt(TvPlayerPrefsKey key, int value) => SaveString(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// For values that must not wait for a later `Save` by the caller. It takes a long, so int
    /// values and flags pass through it as well.
    /// </summary>
    void SaveNow(TvPlayerPrefsKey key, long value)
    {
        SaveString(key, value.ToString(CultureInfo.InvariantCulture));
        Save();
    }
}
