namespace Tarvenor.Frame.WorldSelection;

/// The world that the player is logged in to.
public sealed class CurrentWorldModel : TvModel
{
    public Resp.ServerInfo ServerInfo { get; private set; } = new();

    public void Initialize(Resp.ServerInfo serverInfo) => ServerInfo = serverInfo;
}
