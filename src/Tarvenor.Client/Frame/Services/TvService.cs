using System.Globalization;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Net;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Services;

/// <summary>Base class for the game server's services. Subclasses declare their name and response types, build requests, and
/// dispatch responses as signals.</summary>
public abstract class TvService : AbstractService, IPostConstruct
{
    /// <summary>Errors of these groups are fatal and never passed to `HandleError`.</summary>
    const int FATAL_ERROR_RANGE = 10000;
    const string HTTP_HEADER_DATE = "DATE";
    const float RESPONSE_RESET_DELAY = 0.5f;

    readonly ServicePromises m_promises = new();

    /// <summary>Questions that wait until the service is free.</summary>
    readonly List<Question> m_questions = [];
    Action m_waitingForResponseAction = null!;
    bool m_isWaitingForResponse;

    readonly record struct Question(string Method, byte[]? Message, Repetition Repetition)
    {
        public bool IsSameAs(Question other) => Method == other.Method && (Message ?? []).AsSpan().SequenceEqual(other.Message);
    }

    [Inject] public override IServerGateway Gateway { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ResponseServerTimeUpdateSignal ServerTimeUpdateSignal { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public ServiceWaitingForResponseSignal WaitingForResponseSignal { get; set; }

    /// <summary>Whether a slow request shows the loading indicator. Turn it off for background work.</summary>
    protected bool ShowLoadingIndicatorOnDelay { get; set; } = true;

    /// <summary>Methods that may be sent while the service waits for an answer.</summary>
    protected IReadOnlyList<string> AllowedConcurrentMethods { get; set; } = [];

    public override bool IsFree => !m_isWaitingForResponse && !LoginModel.IsLoginInProgress;

    bool WaitingForResponse
    {
        set
        {
            if (value == m_isWaitingForResponse) return;
            m_isWaitingForResponse = value;
            WaitingForResponseSignal.Dispatch(value);
        }
    }

    public virtual void PostConstruct()
    {
        m_waitingForResponseAction = () => WaitingForResponse = false;
        Gateway.AddResponseHandler(this, AssociatedResponses);
        Gateway.AddGenericResponseHandler(ServiceName, this);
    }

    public override void HandleCommunication(object? response, ServerActionType actionType, Headers? headers, string url, bool isNotification)
    {
        // The start-up data sets the clock itself, so a time difference must not trigger another reload.
        if (response is not Resp.DynamicStartupData) UpdateServerTime(headers);
        if (isNotification)
        {
            HandleNotification(response, actionType, headers);
            return;
        }
        WaitingForResponse = false;
        HandleResponse(response, actionType, headers, url);
        ProcessOneTimeCallbacks(response);
    }

    public override bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments) => false;

    public override void HandleException(object exception)
    {
        if (exception is not Resp.GameError error) return;
        string answer = $"{ServiceName} answers {error.errorGroup}-{error.errorCode} {error.errorName}: {error.message}\n{error.stacktrace}";
        Logger.Log(this, answer, Logger.FilterGroup.CommunicationLayer);
        LuminaAnswers.LogBackendError(error.errorGroup, error.errorCode, error.message);
        bool isFatal = error.errorGroup >= FATAL_ERROR_RANGE;
        if (isFatal || !HandleError(error)) ShowIngameError(error, isFatal);
    }

    /// <summary>Handles a response to this service, or a push of one of its types. The response may be null, or raw bytes that could not be decoded.</summary>
    protected abstract void HandleResponse(object? response, ServerActionType actionType, Headers? headers, string url);

    protected virtual void HandleNotification(object? response, ServerActionType actionType, Headers? headers) =>
        HandleResponse(response, actionType, headers, "");

    /// <summary>Returns true if the service has handled the error itself.</summary>
    protected virtual bool HandleError(Resp.GameError error) => false;

    protected void ShowIngameError(Resp.GameError error, bool isFatal)
    {
        bool isFault = error is { errorGroup: -1, errorCode: -1 };          // A fault in the server's code, as opposed to a refusal by the game's rules.
        if (isFault) ErrorTracking.RecordException(error.errorName, error.message, error.stacktrace);
        if (GameErrorTexts.IsShown(error, isFatal)) GameErrorSignal.Dispatch(GameErrorTexts.For(error, isFatal));
    }

    /// <summary>Sends a request, unless the service is waiting for a response or a login is running. The promise is returned in either case.
    /// It belongs to the service, not to this request: `OrderSender` and `AnswerWatch` tell how one request has ended.</summary>
    protected Promise SendRequest(string methodName, object? message = null, string? authUser = null, string? authPassword = null) =>
        SendRequest(methodName, out _, message, authUser, authPassword);

    /// <summary>This overload also sends during a login.</summary>
    protected Promise SendRequest(string methodName, Dictionary<string, string> arguments, string? authUser = null, string? authPassword = null) =>
        SendRequest(methodName, out _, arguments, authUser, authPassword);

    protected Promise SendRequest(string methodName, out bool success, object? message = null, string? authUser = null, string? authPassword = null)
    {
        success = DoSend(methodName, message, authUser, authPassword);
        return m_promises.Get();
    }

    protected Promise SendRequest(
        string methodName, out bool success, Dictionary<string, string> arguments, string? authUser = null, string? authPassword = null)
    {
        success = DoSend(methodName, arguments, authUser, authPassword);
        return m_promises.Get();
    }

    protected Promise<T> SendRequest<T>(string methodName, object? message = null, string? authUser = null, string? authPassword = null) =>
        SendRequest<T>(methodName, out _, message, authUser, authPassword);

    protected Promise<T> SendRequest<T>(string methodName, Dictionary<string, string> arguments, string? authUser = null, string? authPassword = null) =>
        SendRequest<T>(methodName, out _, arguments, authUser, authPassword);

    protected Promise<T> SendRequest<T>(
        string methodName, out bool success, object? message = null, string? authUser = null, string? authPassword = null)
    {
        success = DoSend(methodName, message, authUser, authPassword);
        return m_promises.Get<T>();
    }

    protected Promise<T> SendRequest<T>(
        string methodName, out bool success, Dictionary<string, string> arguments, string? authUser = null, string? authPassword = null)
    {
        success = DoSend(methodName, arguments, authUser, authPassword);
        return m_promises.Get<T>();
    }

    /// <summary>As `SendRequest`, for a request that the server may hear twice. It waits until it can be sent, and is sent again if its answer gets lost.
    /// What depends on the moment, such as the visible part of the map, is sent by `SendRequest`.</summary>
    protected Promise Ask(string methodName, object? message = null, Repetition repetition = Repetition.Always)
    {
        Ask(new Question(methodName, message == null ? null : Serialize(message), repetition));
        return m_promises.Get();
    }

    protected Promise<T> Ask<T>(string methodName, object? message = null, Repetition repetition = Repetition.Always)
    {
        Ask(methodName, message, repetition);
        return m_promises.Get<T>();
    }

    /// <summary>Returns false if the question cannot be sent now.</summary>
    protected bool TryAsk(string methodName, object? message) => Send(new(methodName, message == null ? null : Serialize(message), Repetition.Always));

    /// <summary>Sends without any of these checks, and under any service name.</summary>
    protected void SendInternal(string serviceName, string methodName, object? message, string? authUser = null, string? authPassword = null)
    {
        BeginWaiting();
        if (message == null) Gateway.SendRequest(serviceName, methodName, ShowLoadingIndicatorOnDelay, authUser, authPassword);
        else Gateway.SendRequest(serviceName, methodName, Serialize(message), ShowLoadingIndicatorOnDelay, authUser, authPassword);
    }

    protected Promise GetPromise() => m_promises.Get();
    protected Promise<T> GetPromise<T>() => m_promises.Get<T>();
    protected void ResolvePromise() => m_promises.Get().Resolve();
    protected void ResolvePromise<T>(T response) => m_promises.Get<T>().Resolve(response);

    /// <summary>Dispatches the response if it is a `T`. For subclasses with several response types.</summary>
    protected bool DispatchResponse<T>(object? response, ServerActionType actionType, Signal<T, ServerActionType> signal)
    {
        if (response is not T typed) return false;
        signal.Dispatch(typed, actionType);
        ResolvePromise();
        return true;
    }

    /// <summary>A question that cannot be sent now waits, except inside `AnswerWatch.Run`: its caller is told, and decides what to do.</summary>
    void Ask(Question question)
    {
        if (Send(question) || AnswerWatch.IsTracking(ServiceName) || m_questions.Exists(question.IsSameAs)) return;
        m_questions.Add(question);
        AnswerWatch.RunWhenFree(this, () =>
        {
            m_questions.Remove(question);
            Send(question);
        });
    }

    bool Send(Question question)
    {
        if (LoginModel.IsLoginInProgress || IsWaitingForResponse(question.Method)) return false;
        BeginWaiting();
        Gateway.Ask(ServiceName, question.Method, question.Message, ShowLoadingIndicatorOnDelay, question.Repetition);
        return true;
    }

    bool DoSend(string methodName, object? message, string? authUser, string? authPassword)
    {
        if (LoginModel.IsLoginInProgress || IsWaitingForResponse(methodName)) return false;
        SendInternal(ServiceName, methodName, message, authUser, authPassword);
        return true;
    }

    bool DoSend(string methodName, Dictionary<string, string> arguments, string? authUser, string? authPassword)
    {
        if (IsWaitingForResponse(methodName)) return false;
        BeginWaiting();
        Gateway.SendRequest(ServiceName, methodName, arguments, true, authUser, authPassword);
        return true;
    }

    bool IsWaitingForResponse(string methodName) => m_isWaitingForResponse && !AllowedConcurrentMethods.Contains(methodName);

    /// <summary>Blocks the interface for a limited time only, so that a slow or lost response cannot lock it.</summary>
    void BeginWaiting()
    {
        WaitingForResponse = true;
        RoutineRunner.DelayedCall(RESPONSE_RESET_DELAY, m_waitingForResponseAction);
    }

    void UpdateServerTime(Headers? headers)
    {
        if (headers == null || !headers.TryGetValue(HTTP_HEADER_DATE, out string? date)) return;
        if (DateTimeOffset.TryParse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var time))
            ServerTimeUpdateSignal.Dispatch(time.ToUnixTimeSeconds());
    }
}
