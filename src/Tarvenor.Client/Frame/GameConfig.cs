using Tarvenor.Frame.Prefs;

namespace Tarvenor.Frame;

/// <summary>Names of scenes, and where the master server of the player's market is.</summary>
public static class GameConfig
{
    /// <summary>The file in the content folder.</summary>
    public const string WINDOW_ICON = "window_icon.png";

    public enum Scene
    {
        MainUi = 0,
        Empty = 1,
        Orbit = 2,
        Worldmap = 3,
    }

    public const string SCENE_MAIN_UI = "main_ui";
    public const string SCENE_EMPTY = "empty";
    public const string SCENE_ORBIT = "city";
    public const string SCENE_WORLDMAP = "worldmap";
    /// <summary>Silent attempts in a row, of logins and of loading the player's state, before the login ends.</summary>
    public const int MAX_LOGIN_ATTEMPTS = 3;
    public const string MARKET_ID_EU = "eu";
    public const string MARKET_ID_AM = "am";

    static readonly HashSet<string> s_regionsOfMarketAm =
    [
        "ag", "ai", "ar", "au", "aw", "bb", "bo", "br", "bs", "bz", "ca", "ck", "cl", "co", "cr", "cu", "dm",
        "do", "ec", "fj", "fk", "fm", "gd", "gf", "gp", "gt", "gy", "hn", "ht", "jm",
        "ki", "ky", "mh", "mq", "ms", "mx", "na", "ni", "nu", "nz", "pa", "pe", "pr", "pw", "py", "sb", "sr",
        "sv", "sx", "to", "tt", "tv", "us", "uy", "ve", "vg", "vi", "vu", "ws",
    ];

    static string s_masterServerUrl = "";

    static GameConfig() => Statics.OnReset(ResetMasterServerUrl);

    public static IReadOnlyList<string> Scenes { get; } = [SCENE_MAIN_UI, SCENE_EMPTY, SCENE_ORBIT, SCENE_WORLDMAP];

    public static string GetMarket() => ContextSingletons.TvPlayerPrefsInstance?.Market ?? "";

    public static void SetMarket(string market)
    {
        if (ContextSingletons.TvPlayerPrefsInstance is { } prefs) prefs.Market = market;
        UpdateMasterServerUrl();
    }

    /// <summary>Returns the configured address, or else builds it from the market.</summary>
    public static string GetMasterServerUrl()
    {
        if (ClientSettings.Current.MasterUrl is { Length: > 0 } given) return given;
        if (s_masterServerUrl.Length == 0) UpdateMasterServerUrl();
        return s_masterServerUrl;
    }

    /// <summary>Clears the cached address, so that it is built again.</summary>
    public static void ResetMasterServerUrl() => s_masterServerUrl = "";

    public static string DetermineMarket(string region) => s_regionsOfMarketAm.Contains(region.ToLowerInvariant()) ? MARKET_ID_AM : MARKET_ID_EU;

    static void UpdateMasterServerUrl()
    {
        string market = GetMarket();
        s_masterServerUrl = $"https://{(market.Length > 0 ? market : DetermineMarket(Device.Region))}0.{ClientSettings.Current.ServerDomain}";
    }
}
