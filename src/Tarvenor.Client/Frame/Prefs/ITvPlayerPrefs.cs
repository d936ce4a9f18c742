namespace Tarvenor.Frame.Prefs;

/// <summary>What the client remembers from one run to the next.</summary>
public interface ITvPlayerPrefs
{
    int PrefsVersion { get; set; }
    int FinalPrefsVersion { get; set; }
    string EncodedPassword { get; set; }
    string FinalEncodedPassword { get; set; }
    string FinalHostName { get; set; }
    string FinalUserName { get; set; }
    string GameCenterAccountId { get; set; }
    string GameCenterUserName { get; set; }
    string GoogleAccountDisplayName { get; set; }
    string GoogleAccountEmail { get; set; }
    string GoogleAccountId { get; set; }
    string HostName { get; set; }
    /// <summary>The world that was just chosen; holds for a few seconds only.</summary>
    string HostToConnect { get; set; }
    int MasterLogin { get; set; }
    string Password { get; set; }
    string StartupDataHash { get; set; }
    string UserName { get; set; }
    string Market { get; set; }
    string Locale { get; set; }
    bool HasVisitedAllianceScreen { get; set; }
    int CityLoadCounter { get; set; }
    bool IsAccountConnectedToGameCenter { get; }
    bool IsAccountConnectedToGoogle { get; }
    /// <summary>Midnight of the day on which the daily offer was last shown.</summary>
    DateTime LastShopOfferDay { get; set; }
    long LastVipLoginStreakPopupTime { get; set; }
    /// <summary>The id of the player whose new VIP level has not been celebrated yet; 0 for none.</summary>
    long UncelebratedVip { get; set; }
    /// <summary>On the server's clock; the largest number while there was no pause.</summary>
    long PausedServerTime { get; set; }
    bool TaskListIsCollapsed { get; set; }
    bool AlreadyRated { get; set; }
    int RatingGuardianCount { get; set; }
    int RatingCancelledCount { get; set; }
    bool WasInCityAtLeastOnce { get; set; }

    void SetMarchSetupTierListCollapsed(int tier, bool collapsed);
    bool IsMarchSetupTierListCollapsed(int tier);
    void ResetPausedServerTime();
    void ResetGoogleAccountData();
    void ResetGameCenterAccountData();
    void ResetPlayerCredentials();
    void Save();
}
