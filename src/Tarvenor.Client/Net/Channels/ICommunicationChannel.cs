namespace Tarvenor.Net.Channels;

/// <summary>A connection to a server with an observable state. Main thread only.</summary>
public interface ICommunicationChannel : IResponder, ICommunicationHandable
{
    event CommunicationStateChangeHandler? OnStateChange;
    event CommunicationWaitingForResponseHandler? OnWaitingForResponse;

    IConnectionProvider ConnectionProvider { get; }
    ChannelConnectionState ConnectionState { get; }
    bool IsOpen { get; }

    /// <summary>Whether a failed request counts as a lost connection.</summary>
    bool DisconnectOnFailure { get; set; }

    void Send(string url, Dictionary<string, string> arguments, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword);
    void Send(string url, byte[] data, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword);
    void Send(string url, string message, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword);

    void Open();
    void Close();
    void Reconnect();
}
