namespace Tarvenor.Frame.WorldSelection;

/// <summary>The world that the player is logged in to.</summary>
public sealed class CurrentWorldModel : TvModel
{
    public Resp.ServerInfo ServerInfo { get; private set; } = new();

    public void Initialize(Resp.ServerInfo serverInfo) => ServerInfo = serverInfo;
}
