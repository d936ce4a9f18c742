/*
 * Carries one STOMP message between the serializer and the code that sends or handles it: a
 * command fixed at construction, plus headers and raw body bytes that stay empty unless an
 * initializer sets them.
 */
namespace Tarvenor.Net.Push;

/// <summary>A STOMP 1.1 frame.</summary>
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

    /// <summary>Written in insertion order.</summary>
    public Headers Headers { get; init; } = [];
    public byte[] Body { get; init; } = [];
}
