namespace Tarvenor.Net.Sockets;

/// <summary>Ordered by the life cycle of a connection, so that states can be compared.</summary>
public enum StompSocketServiceState { None, Opening, Openend, Connecting, Connected, Disconnecting, Disconnected, Closing, Closed }
