using System.Globalization;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Net.Channels;
using Tarvenor.Proto;
using Tarvenor.Services.Logging;

namespace Tarvenor.Net;

/// <summary>The gateway to the game server. Bodies are Protocol Buffers messages.</summary>
public sealed class ProtobufServerGateway(IGameDataFactory gameDataFactory) : ServerGateway(gameDataFactory), IPostConstruct
{
    const string MESSAGE_COUNTER_HEADER_NAME = "message-counter";

    /// <summary>In an answer, the number of the last push that the server had sent before. Other servers may omit it.</summary>
    const string PUSHES_SENT_HEADER_NAME = "pushes-sent";

    /// <summary>Seconds after a load because of an overtaken answer. Each load makes the game ask for more, such as the alliance's details, and on a slow line
    /// these answers may be overtaken as well.</summary>
    const float LOAD_PAUSE = 30;

    /// <summary>An empty body would decode to a message with default values.</summary>
    static readonly byte[] s_emptyByteArray = [0x10];

    /// <summary>By type of message, the number of the last push that contained one.</summary>
    readonly Dictionary<Type, int> m_lastPushes = [];
    NotificationCache m_notificationCache = null!;
    ProtobufReader m_reader = null!;
    Alarm m_loadPause = null!;
    /// <summary>An answer was overtaken during the pause.</summary>
    bool m_isLoadDue;

    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public ResponseObjectPoolManager ResponseObjectPoolManager { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public GatewayRequestFailedSignal RequestFailedSignal { get; set; }
    [Inject] public GatewayDataOutOfSyncSignal GatewayDataOutOfSyncSignal { get; set; }
    [Inject] public GatewayWaitingForResponseSignal GatewayWaitingForResponseSignal { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public OneSecondPassedSignal OneSecondPassedSignal { get; set; }
    [Inject] public LoginCompletedSignal LoginCompletedSignal { get; set; }

    protected override AnswerWatch Watch => AnswerWatch;
    protected override byte[] EmptyMessage => s_emptyByteArray;

    public void PostConstruct()
    {
        m_reader = new(GameDataFactory, ResponseObjectPoolManager);
        m_loadPause = new(RoutineRunner);
        m_notificationCache = new(OneSecondPassedSignal, LoginCompletedSignal);
        m_notificationCache.SynchronizationTimeOut += GatewayDataOutOfSyncSignal.Dispatch;
        OnRequestFailure += RequestFailedSignal.Dispatch;
        OnWaitingForResponse += waiting => GatewayWaitingForResponseSignal.Dispatch(waiting.IsWaiting, waiting.Url);
    }

    public override void SendRequest(
        string serviceName, string methodName, bool showLoadingIndicatorOnDelay, string? authUser = null, string? authPassword = null) =>
        SendRequest(serviceName, methodName, s_emptyByteArray, showLoadingIndicatorOnDelay, authUser, authPassword);

    /// <summary>Called when a new push connection starts.</summary>
    public override void ResetState()
    {
        m_notificationCache.Reset();
        m_lastPushes.Clear();
    }

    protected override string GetRequestContentType() => HttpContentTypes.APPLICATION_PROTOBUF;
    protected override bool IsGameExceptionVo(object response) => response is Resp.GameError;

    protected override void ShowGameException(object exception, string url)
    {
        if (exception is Resp.GameError error) RequestFailedSignal.Dispatch(new() { Error = error.message, Url = url });
    }

    protected override ResponseObjectData[]? GetResponseObjects(byte[] data, Headers headers, string url) => m_reader.Read(data, headers, url);

    /// <summary>Pushes with a counter are sorted before they are decoded; decoding keeps their order.</summary>
    protected override void Receive(CommunicationResponseEventArgs response)
    {
        if (!response.Headers.TryGetValue(MESSAGE_COUNTER_HEADER_NAME, out string? text))
        {
            Decode(response);
        }
        else if (!int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int counter))
        {
            Logger.Error(this, $"A push has the number \"{text}\"", Logger.FilterGroup.CommunicationLayer);
            Decode(response);
        }
        else if (m_notificationCache.AddNotification(counter, response) == 0)
        {
            while (m_notificationCache.GetNextNotification() is { } next) Decode(next);
        }
    }

    /// <summary>Messages that are recycled during the handling are not reset until all listeners have been called.</summary>
    protected override void HandleResponseObjects(CommunicationResponseEventArgs response, ResponseObjectData[]? objects, Exception? error)
    {
        using var handling = ResponseObjectPoolManager.BeginHandling();
        if (error is WireException)
        {
            objects = [];           // not passed to the services
            GameErrorSignal.Dispatch(new("base.errors.headline", "base.errors.invalid_gamedata", true, false, "", GameErrorCallbackType.None));
        }
        base.HandleResponseObjects(response, objects, error);
        if (objects != null) CheckOrder(response.Headers, objects);
    }

    /// <summary>An answer that a newer push has overtaken brings back older records, such as the former number of an item.
    /// Then the player's whole state is loaded.</summary>
    void CheckOrder(Headers headers, ResponseObjectData[] objects)
    {
        var types = objects.Select(data => data.ResponseObject?.GetType()).OfType<Type>();
        if (NumberIn(headers, MESSAGE_COUNTER_HEADER_NAME) is { } push)
        {
            foreach (var type in types) m_lastPushes[type] = push;
        }
        else if (NumberIn(headers, PUSHES_SENT_HEADER_NAME) is { } sent && types.Any(type => m_lastPushes.GetValueOrDefault(type) > sent)) LoadState();
    }

    void LoadState()
    {
        m_isLoadDue = m_loadPause.IsSet;
        if (m_isLoadDue) return;
        GatewayDataOutOfSyncSignal.Dispatch();
        m_loadPause.Set(LOAD_PAUSE, () =>
        {
            if (m_isLoadDue) LoadState();
        });
    }

    static int? NumberIn(Headers headers, string name) =>
        headers.TryGetValue(name, out string? text) && int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : null;
}
