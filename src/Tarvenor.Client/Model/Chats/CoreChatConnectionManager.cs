/*
 * Drives the chat connection with two retry policies, one that repeats Connect and one that asks
 * for a token. CreateConnection starts the first. Connect opens the socket if login, feature flag
 * and token allow it; if just the token is missing, it requests one, and OnTokenUpdated goes on
 * from there. The socket reports back through OnConnected, which subscribes the player, and
 * OnDisconnected, which schedules the next attempt. PostConstruct must run before all this,
 * because it creates the socket service, the chat client, the token holder and both policies.
 */
using System.Globalization;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Net.Chats;
using Tarvenor.Net.Push;
using Tarvenor.Net.Sockets;

namespace Tarvenor.Model.Chats;

/// <summary>Keeps the connection to the chat, with a token that the game server gives out. While the player is logged in, it never stops trying.</summary>
public sealed class CoreChatConnectionManager : IChatConnectionManager, IStompSocketServiceConnectionCallbacks, IPostConstruct
{
    const int MAX_RETRY_ATTEMPTS = 5, MESSAGES_PER_CHANNEL = 100;
    const string HEART_BEAT = "10000,10000";

    enum ChatConnectionError { NO_ERROR, USER_IS_NOT_LOGGED_IN, CHAT_SOCKET_SERVER_TOKEN_IS_EMPTY_OR_EXPIRED, CHAT_FEATURE_FLAG_IS_DISABLED }

    ICoreStompSocketService m_stompSocketService = null!;
    ChatService m_chat_client = null!;
    CoreJwtToken m_coreJwtToken = null!;
    RetryActionPolicy m_connectionRetryPolicy = null!, m_tokenRetryPolicy = null!;
    /// <summary>
    /// Tells a refused connection from a broken one: Open clears it, OnConnected sets it, and
    /// OnDisconnected reads it.
    /// </summary>
    bool m_wasAccepted;

    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public CreateWebSocket CreateWebSocket { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public ChatTokenUpdatedSignal TokenUpdatedSignal { get; set; }
    [Inject] public ISocketService SocketService { get; set; }
    [Inject] public FeatureFlagModel FeatureFlagModel { get; set; }
    [Inject] public ITvChatService TvChatService { get; set; }

    int PlayerId => PlayerModel.PlayerInfo?.id ?? -1;
    /// <summary>
    /// The token must also belong to the current player, so one issued for another account counts
    /// as missing.
    /// </summary>
    bool HasToken => !m_coreJwtToken.IsExpired(ServerTimeModel.CurrentTime) && m_coreJwtToken.PlayerId == PlayerId;

    public void PostConstruct()
    {
        TokenUpdatedSignal.AddListener(OnTokenUpdated);
        m_stompSocketService = new CoreStompSocketService(RoutineRunner, new Net.Sockets.QuickwireWebSocket(RoutineRunner, CreateWebSocket));
        m_stompSocketService.RegisterConnectionCallbacks(this);
        m_chat_client = new(m_stompSocketService, MESSAGES_PER_CHANNEL);
        m_coreJwtToken = new();
        // Each policy gets its own starting method as the action for final failure. When the
        // attempts are used up, a new round therefore begins at once with the count back at 0.
        m_connectionRetryPolicy = new(RoutineRunner, MAX_RETRY_ATTEMPTS, CalculateRetryAttemptTime, CreateConnection);
        m_tokenRetryPolicy = new(RoutineRunner, MAX_RETRY_ATTEMPTS, CalculateRetryAttemptTime, RequestToken);
        m_chat_client.SetCallbacks(TvChatService);
        TvChatService.Configure(m_chat_client);
    }

    public void CreateConnection()
    {
        // Drops a token retry that is still waiting. Connect asks again if the token is still
        // missing.
        m_tokenRetryPolicy.Reset();
        m_connectionRetryPolicy.Execute(Connect);
    }

    public void CloseConnection(bool force)
    {
        // Disconnect comes before the resets, so that an attempt scheduled by OnDisconnected
        // during this call is cancelled too. A disconnect reported later finds no action in the
        // policy and schedules nothing.
        m_stompSocketService.Disconnect(withFarewell: !force);
        m_connectionRetryPolicy.Reset();
        m_tokenRetryPolicy.Reset();
    }

    public void RequestToken() => m_tokenRetryPolicy.Execute(GetToken);
    public void Reset() => m_chat_client.Dispose();

    public void Destroy()
    {
        CloseConnection(force: true);
        Reset();
    }

    public void OnConnected()
    {
        m_wasAccepted = true;
        // Clears the count but keeps the action. After a full Reset the policy would be inactive,
        // and the next break could not schedule an attempt.
        m_connectionRetryPolicy.ResetAttempts();
        ApplicationModel.IsChatConnected = true;
        m_chat_client.Subscribe(PlayerId);
    }

    /// <summary>Also comes when the server has refused the token, as it does after it was started anew.</summary>
    public void OnDisconnected(bool wasClean)
    {
        // A token is given up when the connection ends before OnConnected. One that has worked is
        // kept for the next attempt.
        if (!m_wasAccepted) m_coreJwtToken.Save("");
        ApplicationModel.IsChatConnected = false;
        TvChatService.OnChatLost();
        m_connectionRetryPolicy.ScheduleNextAttempt();
    }

    public void OnConnectionRetriesFailed() => m_connectionRetryPolicy.ScheduleNextAttempt();
    public void OnError(string shortDescription, string detailedInformation, StompSocketServiceErrorLevel level) { }
    public void OnHeartbeatTimeout() { }
    public void OnConnectionRetryAttempt(int attempt) { }

    /// <summary>
    /// With 5 attempts, the first runs at once and the next four after waits of 2, 4, 8 and 16. The
    /// fifth failure ends the round.
    /// </summary>
    static float CalculateRetryAttemptTime(int attempt) => MathF.Pow(2, attempt);

    ChatConnectionError IsConnectionPossible()
    {
        // Login is checked first and the token last, so Connect requests a token just when the
        // login is complete and the chat is switched on.
        if (!LoginModel.IsLoggedInCompletedAndDynamicDataRecieved || LoginModel.IsLoginInProgress) return ChatConnectionError.USER_IS_NOT_LOGGED_IN;
        if (!FeatureFlagModel.IsFeatureActive(FeatureFlags.CHAT)) return ChatConnectionError.CHAT_FEATURE_FLAG_IS_DISABLED;
        return HasToken ? ChatConnectionError.NO_ERROR : ChatConnectionError.CHAT_SOCKET_SERVER_TOKEN_IS_EMPTY_OR_EXPIRED;
    }

    void Connect()
    {
        // Without a completed login no case applies: the call does nothing and schedules no
        // further attempt.
        switch (IsConnectionPossible())
        {
            case ChatConnectionError.NO_ERROR:
                Open();
                break;
            case ChatConnectionError.CHAT_SOCKET_SERVER_TOKEN_IS_EMPTY_OR_EXPIRED:
                // The connection policy stays active while the token is fetched. By that
                // OnTokenUpdated knows that a connection is already wanted.
                RequestToken();
                break;
            case ChatConnectionError.CHAT_FEATURE_FLAG_IS_DISABLED:
                ApplicationModel.IsChatConnected = true;        // then no screen waits for it
                break;
        }
    }

    void Open()
    {
        // In the states between None and Disconnected a second call changes nothing. This matters
        // because a wait set earlier may still call Connect after OnTokenUpdated has already done
        // so.
        if (m_stompSocketService.State is > StompSocketServiceState.None and < StompSocketServiceState.Disconnected || GetAddress() is not { } address) return;
        m_wasAccepted = false;
        m_stompSocketService.Connect(address, new(ConnectionRetryAttempts: MAX_RETRY_ATTEMPTS),
        [
            new(StompConstants.HEADER_PASSCODE, m_coreJwtToken.Token),
            new(StompConstants.HEADER_ACCEPT_VERSION, CoreStompSocketConstants.STOMP_SERVER_API_VERSION),
            new(StompConstants.HEADER_HEART_BEAT, HEART_BEAT),
        ]);
    }

    /// <summary>A server on another machine calls itself "localhost": its chat is where the game is.</summary>
    Uri? GetAddress()
    {
        if (StartupDataModel.GetChatServerAddress() is not { } address) return null;
        bool isElsewhere = address.IsLoopback && Uri.TryCreate($"ws://{LoginModel.HostName}", UriKind.Absolute, out var game) && !game.IsLoopback;
        // Takes the host name up to its first colon, but port and path from the chat's address.
        // With the game on port 8080 and the chat on port 9000, the result keeps 9000. If the game
        // is on this machine too, or its host name gives no valid address, the chat's address
        // stays unchanged.
        return isElsewhere ? new(string.Create(CultureInfo.InvariantCulture, $"ws://{LoginModel.HostName.Split(':')[0]}:{address.Port}{address.AbsolutePath}"))
            : address;
    }

    /// <summary>
    /// The answer is ignored here because SocketService dispatches TokenUpdatedSignal before it
    /// resolves the promise, and OnTokenUpdated has then stored the token.
    /// </summary>
    void GetToken() => AnswerWatch.Run<Resp.Token>(Chats.SocketService.SERVICE_NAME, () => SocketService.GetToken(),
        answered: _ => { }, failed: OnTokenMissing);

    /// <summary>A refusal has been shown to the player, and would be at each further attempt. The next login makes one.</summary>
    void OnTokenMissing(AnswerFailure failure)
    {
        // A failure without a game error is tried again, and so is the error that says the chat
        // server cannot be reached. Other refusals schedule nothing.
        if (failure.Error is not { } refusal || Chats.SocketService.IsAway(refusal)) m_tokenRetryPolicy.ScheduleNextAttempt();
    }

    /// <summary>An open connection goes on with its old token.</summary>
    void OnTokenUpdated(string token)
    {
        m_coreJwtToken.Save(token);
        m_tokenRetryPolicy.Reset();
        // With a connection already wanted, Connect is called directly and not through Execute,
        // which would set the attempt count to 0. The waits thus keep growing if the server
        // refuses one new token after another.
        if (!m_connectionRetryPolicy.IsActive) CreateConnection();
        else if (HasToken) Connect();
        else m_connectionRetryPolicy.ScheduleNextAttempt();         // a token that is no use must not be asked for without a pause
    }
}
