namespace Tarvenor.Net.Sockets;

/// Ordered by the life cycle of a connection, so that states can be compared.
public enum StompSocketServiceState { None, Opening, Openend, Connecting, Connected, Disconnecting, Disconnected, Closing, Closed }
