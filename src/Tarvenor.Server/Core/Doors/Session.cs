namespace Tarvenor.Server.Core.Doors;

/// A player who is logged in, with the connection that takes the pushes.
sealed class Session(string id, long player)
{
    public string Id => id;
    public long Player => player;
    public PushConnection? Push { get; set; }
}
