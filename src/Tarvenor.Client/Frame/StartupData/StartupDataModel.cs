namespace Tarvenor.Frame.StartupData;

/// The game definitions, with everything that is looked up in them.
public sealed class StartupDataModel : TvModel
{
    Resp.StaticStartupData m_staticData = new();

    /// Failed attempts in a row to load the player's state.
    public int FailedGetDynamicDataAttempts { get; set; }
    /// Of the definitions that are loaded now; none before the first.
    public string LoadedHash { get; private set; } = "";

    public void Initialize(Resp.StaticStartupData data, string hash)
    {
        m_staticData = data;
        LoadedHash = hash;
        FailedGetDynamicDataAttempts = 0;
    }
}
