namespace Tarvenor.Frame.Master;

/// <summary>Where an account plays, and with what to log in there.</summary>
public sealed class MasterDirectPlayResponse
{
    public string gameId = "";
    public string marketId = "";
    public int worldId;
    public long accountId;
    public string name = "";
    public string password = "";
    public bool guest;
    public bool firstLogin;
    public string url = "";
    public bool acceptedAdjust;
    /// <summary>Seconds since 1970 to which the world was set back since the player's last login; 0 if it was not.</summary>
    public long restoredFrom;
}
