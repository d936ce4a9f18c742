namespace Tarvenor.Net.Push;

/// <summary>The parameters of a CONNECT frame. Empty texts are omitted. Heart-beat intervals are in milliseconds, 0 for none.</summary>
public sealed record ConnectionData(
    string Host = "", string UserName = "", string Password = "", double OutgoingHeartbeat = 0, double IncomingHeartbeat = 0);
