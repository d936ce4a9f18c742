namespace Tarvenor.Net.Channels;

public sealed class CommunicationStateChangeEventArgs : EventArgs
{
    public ChannelConnectionState NewState { get; init; }
    public ChannelConnectionState OldState { get; init; }

    /// Why the channel was disconnected, or 0.
    public int ErrorCode { get; init; }

    public bool IsProtocolError => ErrorCode == WebSocketStatusCodes.PROTOCOL_ERROR;

    /// The session is no longer valid: connecting again does not help, a login does.
    public bool IsRedirectError => ErrorCode is WebSocketStatusCodes.POLICY_VIOLATION or HttpResponseCodes.FOUND;
}
