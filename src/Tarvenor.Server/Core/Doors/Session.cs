namespace Tarvenor.Server.Core.Doors;

/// <summary>The session of a logged-in player, with the connection that receives the pushes.</summary>
sealed class Session(string id, long player)
{
    readonly Lock _gate = new();
    bool _hasEnded;

    public string Id => id;
    public long Player => player;
    public PushConnection? Push { get; private set; }

    /// <summary>Closes the previous connection, because nothing else would.</summary>
    public void Attach(PushConnection connection)
    {
        lock (_gate)
        {
            Push?.Close();
            Push = connection;
            if (_hasEnded) connection.EndSession();
        }
    }

    public void Detach(PushConnection connection)
    {
        lock (_gate)
            if (Push == connection) Push = null;
    }

    public void End()
    {
        lock (_gate)
        {
            _hasEnded = true;
            Push?.EndSession();
        }
    }
}
