namespace Tarvenor.Net.Channels;

public sealed class CommunicationStateChangeEventArgs : EventArgs
{
    public ChannelConnectionState NewState { get; init; }
    public ChannelConnectionState OldState { get; init; }

    /// The error code of the failure that disconnected the channel, or 0.
    public int ErrorCode { get; init; }

    public bool IsProtocolError => ErrorCode == WebSocketStatusCodes.PROTOCOL_ERROR;

    /// The session has expired, so a new login is needed instead of a reconnect.
    public bool IsRedirectError => ErrorCode is WebSocketStatusCodes.POLICY_VIOLATION or HttpResponseCodes.FOUND;
}
