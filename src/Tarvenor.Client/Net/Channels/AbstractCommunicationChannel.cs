/*
 * Joins one connection provider to the listeners of a channel. Open subscribes to the provider's
 * events and connects; from then on each event arrives in an OnProvider method, which changes the
 * state, raises a channel event, or does both. Close undoes this in the same order. All state
 * changes pass through SetConnectionState, which drops repeats. Subclasses decide how Send reaches
 * the provider and may override the OnProvider methods to add steps around the base behaviour.
 */
namespace Tarvenor.Net.Channels;

/// <summary>Turns the events of its connection into a state that can be watched, and hands on answers and failures.</summary>
public abstract class AbstractCommunicationChannel(IConnectionProvider connectionProvider) : AbstractCommunicationHandable, ICommunicationChannel
{
    public event CommunicationSuccessHandler? OnResponse;
    public event CommunicationFailureHandler? OnError;
    public event CommunicationStateChangeHandler? OnStateChange;
    public event CommunicationWaitingForResponseHandler? OnWaitingForResponse;

    public IConnectionProvider ConnectionProvider => connectionProvider;
    public ChannelConnectionState ConnectionState { get; private set; }
    public bool IsOpen => ConnectionState == ChannelConnectionState.Connected;
    public bool DisconnectOnFailure { get; set; } = true;

    public abstract void Send(string url, Dictionary<string, string> arguments, bool showLoadingIndicatorOnDelay,
        string contentType, string? authUser, string? authPassword);
    public abstract void Send(string url, byte[] data, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword);
    public abstract void Send(string url, string message, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword);

    public virtual void Open()
    {
        // The handlers are enabled and the provider's events subscribed before anything happens,
        // so that neither the change to Connecting nor an early answer is missed.
        EnableHandlers();
        connectionProvider.OnConnected += OnProviderConnected;
        connectionProvider.OnResponse += OnProviderResponse;
        connectionProvider.OnError += OnProviderError;
        connectionProvider.OnDisconnected += OnProviderDisconnected;
        // Set before Connect: if the provider reported success inside that call, a later change to
        // Connecting would overwrite Connected.
        SetConnectionState(ChannelConnectionState.Connecting, 0);
        connectionProvider.Connect();
    }

    /// <summary>Handlers and listeners go first: a reconnect handler must not answer to a close that was wanted.</summary>
    public virtual void Close()
    {
        DisableHandlers();
        connectionProvider.OnConnected -= OnProviderConnected;
        connectionProvider.OnResponse -= OnProviderResponse;
        connectionProvider.OnError -= OnProviderError;
        connectionProvider.OnDisconnected -= OnProviderDisconnected;
        // Set by hand, because the provider's OnDisconnected is no longer heard here.
        SetConnectionState(ChannelConnectionState.Disconnected, 0);
        connectionProvider.Disconnect();
    }

    public virtual void Reconnect()
    {
        // Needed even after a drop: it removes the provider subscriptions that Open adds again,
        // which would otherwise deliver each event twice.
        Close();
        Open();
    }

    public virtual void Destroy() => Close();

    /// <summary>
    /// Only a real change raises the event, so the first cause of a drop wins. If a failure with
    /// code 503 ends a connection, listeners get 503; a following OnProviderDisconnected finds the
    /// state unchanged, and its 0 is not reported.
    /// </summary>
    protected void SetConnectionState(ChannelConnectionState newState, int errorCode)
    {
        if (newState == ConnectionState) return;
        var change = new CommunicationStateChangeEventArgs { OldState = ConnectionState, NewState = newState, ErrorCode = errorCode };
        // Stored before the event, so that listeners that read ConnectionState or IsOpen see the
        // new state.
        ConnectionState = newState;
        OnStateChange?.Invoke(this, change);
    }

    /// <summary>
    /// Subclasses need this method because C# lets only the declaring class raise an event.
    /// </summary>
    protected void TriggerWaitingForResponseEvent(string url, bool isWaiting) =>
        OnWaitingForResponse?.Invoke(this, new() { Url = url, IsWaiting = isWaiting });

    protected virtual void OnProviderConnected(object sender, ConnectionEstablishedEventArgs args) =>
        SetConnectionState(ChannelConnectionState.Connected, 0);

    protected virtual void OnProviderResponse(object sender, ConnectionResponseEventArgs args) =>
        OnResponse?.Invoke(this, new() { Url = args.Url, Headers = args.Headers, Data = args.Data, StatusCode = args.StatusCode });

    /// <summary>Who watches the state hears of a lost connection before anybody hears of the failure.</summary>
    protected virtual void OnProviderError(object sender, ConnectionFailureEventArgs args)
    {
        // If DisconnectOnFailure is false, the state stays as it is and only OnError reports the
        // failure.
        if (DisconnectOnFailure) SetConnectionState(ChannelConnectionState.Disconnected, args.ErrorCode);
        OnError?.Invoke(this, new()
        {
            Url = args.Url,
            Error = args.Error,
            ErrorCode = args.ErrorCode,
            Arguments = args.Arguments,
            Message = args.Message,
            Response = args.Response,
        });
    }

    protected virtual void OnProviderDisconnected(object sender, ConnectionClosedEventArgs args) =>
        SetConnectionState(ChannelConnectionState.Disconnected, 0);
}
