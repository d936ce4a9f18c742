/*
 * Ties the push connection to the login session. `CreateStompConnection` first removes the old
 * connection, then builds the new one from the bottom up: a web socket provider with the session
 * cookie, a channel with a reconnect handler, a STOMP client and its manager. The client is
 * registered with the gateway, which treats pushes like responses. `HandleStateChange` copies the
 * channel's state to the application and, after certain errors, rebuilds the connection or starts
 * a silent login.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Gateways;
using Tarvenor.Frame.Logins;
using Tarvenor.Net.Channels;

namespace Tarvenor.Net.Push;

/// <summary>Creates and destroys the push connection of the logged-in player.</summary>
public sealed class NotificationConnectionManager
{
    const string COOKIE_SESSION_NAME = "SESSION";
    const string WEBSOCKET_RESPONDER_IDENTIFIER = "websocket";
    const string DESTINATION = "/user/queue/tarvenor/notification";
    const double HEARTBEAT_MILLISECONDS = 10000;
    const int NUMBER_OF_RETRIES = 3;
    const float RETRY_DELAY = 3;

    ICommunicationChannel? m_socketChannel;
    StompManager? m_stompManager;
    /// <summary>
    /// The session cookie that the latest channel was created with. Comparing it with
    /// `CurrentSession` shows whether a login has replaced the session since.
    /// </summary>
    string m_session = "";
    /// <summary>
    /// True while the last reported state is Connecting, so that `RecreateStompConnection` can
    /// leave that attempt alone.
    /// </summary>
    bool m_attemptingConnection;

    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public IServerGateway ServerGateway { get; set; }
    [Inject] public ReconnectGiveupSignal ReconnectGiveupSignal { get; set; }
    [Inject] public CreateWebSocket CreateWebSocketDelegate { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public SilentLogin SilentLogin { get; set; }

    /// <summary>A new login has ended the session of this connection. What the server still says on it means nothing any more.</summary>
    public bool IsOfEarlierSession => m_socketChannel != null && m_session != CurrentSession;

    /// <summary>
    /// A missing cookie counts as an empty text, so the comparisons with `m_session` need no null
    /// case.
    /// </summary>
    string CurrentSession => LoginModel.GetCookieValue(COOKIE_SESSION_NAME) ?? "";

    public delegate void ChannelConnectionStateChanged(ChannelConnectionState state);

    public event ChannelConnectionStateChanged? OnChannelConnectionStateChanged;

    /// <summary>Replaces the previous connection. Does nothing without a session.</summary>
    public void CreateStompConnection()
    {
        // A login in progress counts as no session, as its cookie may still be replaced.
        if (!LoginModel.IsLoggedIn || LoginModel.IsLoginInProgress) return;
        DestroyStompConnection();
        m_socketChannel = CreateChannel();
        var client = new StompClient(m_socketChannel);
        m_stompManager = new(RoutineRunner, client, ApplicationModel)
        {
            ConnectionData = new(OutgoingHeartbeat: HEARTBEAT_MILLISECONDS, IncomingHeartbeat: HEARTBEAT_MILLISECONDS),
            DestinationName = DESTINATION,
        };
        // Registered before `Start`, so that the gateway already knows the client when the first
        // message arrives.
        ServerGateway.AddResponder(client, WEBSOCKET_RESPONDER_IDENTIFIER);
        m_stompManager.Start();
    }

    public void DestroyStompConnection()
    {
        m_stompManager?.Stop();
        // Nothing is registered before the first connection or after an earlier call, so calling
        // this method repeatedly does no harm.
        if (ServerGateway.GetResponder(WEBSOCKET_RESPONDER_IDENTIFIER) is not { } client) return;
        client.Destroy();
        // Removed only after `Destroy` has closed the channel, so a state change raised during
        // closing still updates `IsSocketConnected`.
        if (m_socketChannel != null) m_socketChannel.OnStateChange -= HandleStateChange;
        ServerGateway.RemoveResponder(client, WEBSOCKET_RESPONDER_IDENTIFIER);
        ServerGateway.ResetState();
    }

    /// <summary>Unless `force` is set, a pending attempt to connect is left alone, if it is for the current session.</summary>
    public void RecreateStompConnection(bool force)
    {
        // For example, an attempt made with session "a" goes on while the cookie is "a", but is
        // replaced once a login has set it to "b".
        if (m_attemptingConnection && m_session == CurrentSession && !force) return;
        ShowLoadingIndicatorSignal.Dispatch(true, IndicatorHandleType.Socket);
        DestroyStompConnection();
        CreateStompConnection();
    }

    public void PauseIncomingNotifications() => m_stompManager?.PauseIncoming();
    public void ResumeIncomingNotifications() => m_stompManager?.ResumeIncoming();

    DirectCommunicationChannel CreateChannel()
    {
        var provider = new WebSocketConnectionProvider(RoutineRunner, CreateWebSocketDelegate) { ConnectionUrl = UrlOf(LoginModel.HostName) };
        m_session = CurrentSession;
        provider.AddCookie(COOKIE_SESSION_NAME, m_session);
        var channel = new DirectCommunicationChannel(provider);
        channel.OnStateChange += HandleStateChange;
        var handler = new ReconnectHandler(RoutineRunner, channel) { NumberOfRetries = NUMBER_OF_RETRIES, RetryDelay = RETRY_DELAY };
        handler.OnGiveup += OnReconnectGiveup;
        channel.AddHandler(handler);
        return channel;
    }

    /// <summary>Development servers have no certificate.</summary>
    internal static string UrlOf(string host)
    {
        string scheme = PlainConnections.IsPlainHost(host) ? "ws" : "wss";
        return $"{scheme}://{host}/tarvenor/notification-ws/websocket";
    }

    void HandleStateChange(object sender, CommunicationStateChangeEventArgs args)
    {
        // Set before the error cases below, because `RecreateStompConnection` reads it: a protocol
        // error reported with the state Connecting does not interrupt the attempt of the current
        // session.
        m_attemptingConnection = args.NewState == ChannelConnectionState.Connecting;
        bool isConnected = args.NewState == ChannelConnectionState.Connected;
        if (isConnected) ServerGateway.ResetState();            // the server restarts the numbering of its notifications
        ApplicationModel.IsSocketConnected = isConnected;
        if (isConnected) ShowLoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.Socket);
        // A redirect error starts a login only if the connection belongs to the current session.
        // On an older one it says nothing about the session that has replaced it.
        if (args.IsProtocolError) RecreateStompConnection(false);
        else if (args.IsRedirectError && !IsOfEarlierSession) SilentLogin.Start();
        OnChannelConnectionStateChanged?.Invoke(args.NewState);
    }

    /// <summary>
    /// Each status other than Login and Resume is reported as InGame.
    /// </summary>
    void OnReconnectGiveup() => ReconnectGiveupSignal.Dispatch(ApplicationModel.ApplicationStatus switch
    {
        ApplicationModel.ApplicationStatusType.Login => GiveUpState.Login,
        ApplicationModel.ApplicationStatusType.Resume => GiveUpState.ApplicationResume,
        _ => GiveUpState.InGame,
    });
}
