namespace Tarvenor.Net.Push;

/// How a STOMP connection begins. Empty texts are not sent. The heart-beats are in milliseconds, 0 for none.
public sealed record ConnectionData(
    string Host = "", string UserName = "", string Password = "", double OutgoingHeartbeat = 0, double IncomingHeartbeat = 0);
