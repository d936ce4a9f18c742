namespace Tarvenor.Net.Sockets;

/// <summary>Where an error comes from.</summary>
public enum StompSocketServiceErrorLevel { None, Socket, Stomp, Service }
