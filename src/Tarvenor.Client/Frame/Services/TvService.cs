using System.Globalization;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Net;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Services;

/// The base of all services of the game server. Heirs name themselves and their types, build requests, and turn answers into signals.
public abstract class TvService : AbstractService, IPostConstruct
{
    /// Errors of such groups are never left to the service.
    const int FATAL_ERROR_RANGE = 10000;
    const string HTTP_HEADER_DATE = "DATE";
    const float RESPONSE_RESET_DELAY = 0.5f;

    readonly ServicePromises m_promises = new();
    Action m_waitingForResponseAction = null!;
    bool m_isWaitingForResponse;

    [Inject] public override IServerGateway Gateway { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ResponseServerTimeUpdateSignal ServerTimeUpdateSignal { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public ServiceWaitingForResponseSignal WaitingForResponseSignal { get; set; }

    /// Whether the player may see that a request of this service takes long. Off for work in the background.
    protected bool ShowLoadingIndicatorOnDelay { get; set; } = true;

    /// Methods that may be sent while the service waits for an answer.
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
        if (response is not Resp.DynamicStartupData) UpdateServerTime(headers);        // that sets the clock anew: asking for it again would be for nothing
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

    /// An answer to a request of this service, or a push of one of its types. The response may be null, or bytes that nobody could read.
    protected abstract void HandleResponse(object? response, ServerActionType actionType, Headers? headers, string url);

    protected virtual void HandleNotification(object? response, ServerActionType actionType, Headers? headers) =>
        HandleResponse(response, actionType, headers, "");

    /// Answers true when it has dealt with the refusal.
    protected virtual bool HandleError(Resp.GameError error) => false;

    protected void ShowIngameError(Resp.GameError error, bool isFatal)
    {
        bool isFault = error is { errorGroup: -1, errorCode: -1 };          // of the server's program; a refusal is part of the game
        if (isFault) ErrorTracking.RecordException(error.errorName, error.message, error.stacktrace);
        if (GameErrorTexts.IsShown(error, isFatal)) GameErrorSignal.Dispatch(GameErrorTexts.For(error, isFatal));
    }

    /// Sends a request, or nothing while the service waits for an answer or a login is under way; the promise comes all the same.
    protected Promise SendRequest(string methodName, object? message = null, string? authUser = null, string? authPassword = null) =>
        SendRequest(methodName, out _, message, authUser, authPassword);

    /// The form with arguments also goes out during a login.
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

    /// Sends whatever stands in the way, also under the name of another service.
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

    /// For heirs with many types: hands the response on if it is a `T`.
    protected bool DispatchResponse<T>(object? response, ServerActionType actionType, Signal<T, ServerActionType> signal)
    {
        if (response is not T typed) return false;
        signal.Dispatch(typed, actionType);
        ResolvePromise();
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

    /// The player can go on soon, also if the answer takes long or gets lost.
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
