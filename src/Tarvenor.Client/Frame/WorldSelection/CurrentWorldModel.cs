namespace Tarvenor.Frame.WorldSelection;

/// The world in which the player is.
public sealed class CurrentWorldModel : TvModel
{
    public Resp.ServerInfo ServerInfo { get; private set; } = new();

    public void Initialize(Resp.ServerInfo serverInfo) => ServerInfo = serverInfo;
}
