/*
 * Holds the exact texts that go over the wire. `StompMessage` compares header names with exact
 * case, so code that sets or reads headers should use these constants instead of its own spelling.
 */
namespace Tarvenor.Net.Sockets;

/// <summary>Commands and headers of STOMP 1.2.</summary>
public static class StompConstants
{
    public const string
        COMMAND_CONNECT = "CONNECT", COMMAND_CONNECTED = "CONNECTED", COMMAND_DISCONNECT = "DISCONNECT",
        COMMAND_SUBSCRIBE = "SUBSCRIBE", COMMAND_SEND = "SEND", COMMAND_MESSAGE = "MESSAGE",
        COMMAND_RECEIPT = "RECEIPT", COMMAND_ERROR = "ERROR",
        HEADER_ACCEPT_VERSION = "accept-version", HEADER_HOST = "host", HEADER_PASSCODE = "passcode", HEADER_HEART_BEAT = "heart-beat",
        HEADER_ID = "id", HEADER_DESTINATION = "destination", HEADER_CONTENT_LENGTH = "content-length",
        HEADER_RECEIPT = "receipt", HEADER_RECEIPT_ID = "receipt-id", HEADER_MESSAGE = "message";
}
