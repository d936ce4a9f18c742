namespace Tarvenor.Net.Channels;

public sealed class CommunicationStateChangeEventArgs : EventArgs
{
    public ChannelConnectionState NewState { get; init; }
    public ChannelConnectionState OldState { get; init; }

    /// <summary>The error code of the failure that disconnected the channel, or 0.</summary>
    public int ErrorCode { get; init; }

    public bool IsProtocolError => ErrorCode == WebSocketStatusCodes.PROTOCOL_ERROR;

    /// <summary>The session has expired, so a new login is needed instead of a reconnect.</summary>
    public bool IsRedirectError => ErrorCode is WebSocketStatusCodes.POLICY_VIOLATION or HttpResponseCodes.FOUND;
}
