namespace Tarvenor.Net.Sockets;

/// Where an error comes from.
public enum StompSocketServiceErrorLevel { None, Socket, Stomp, Service }
