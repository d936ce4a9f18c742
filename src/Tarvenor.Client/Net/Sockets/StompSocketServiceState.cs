namespace Tarvenor.Net.Sockets;

/// In the order in which a connection passes through them.
public enum StompSocketServiceState { None, Opening, Openend, Connecting, Connected, Disconnecting, Disconnected, Closing, Closed }
