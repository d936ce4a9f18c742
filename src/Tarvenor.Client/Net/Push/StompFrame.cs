namespace Tarvenor.Net.Push;

/// A STOMP 1.1 frame.
public sealed class StompFrame(string command)
{
    public const string COMMAND_CONNECT = "CONNECT";
    public const string COMMAND_DISCONNECT = "DISCONNECT";
    public const string COMMAND_SEND = "SEND";
    public const string COMMAND_SUBSCRIBE = "SUBSCRIBE";
    public const string RESPONSE_COMMAND_CONNECTED = "CONNECTED";
    public const string RESPONSE_COMMAND_MESSAGE = "MESSAGE";
    public const string RESPONSE_COMMAND_ERROR = "ERROR";

    public string Command => command;

    /// Written in insertion order.
    public Headers Headers { get; init; } = [];
    public byte[] Body { get; init; } = [];
}
