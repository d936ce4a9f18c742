/*
 * Turns a service and method name into a URL, sends the request over the current channel and
 * brings the answer back to a service. Each send passes through `Announce`, which builds the URL
 * and notes the request with `Watch`. An answer enters at `HandleSuccessResponse`, is decoded on
 * `m_decoding` and returns through the main thread queue to `HandleResponseObjects`, which looks
 * for a service by object type first and by URL second. A failure enters at
 * `HandleRequestFailure`, which may have the request repeated. A channel must be added or set as
 * default before the first send.
 */
using Tarvenor.Frame;
using Tarvenor.Net.Channels;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Net;

/// <summary>Sends the requests of services to one server and routes its responses back to them. Responses are decoded on another thread.
/// Subclasses define the format of the bodies.</summary>
public class ServerGateway(IGameDataFactory gameDataFactory) : IServerGateway
{
    /// <summary>HTTP 406: the server no longer supports this client version, which no service can handle.</summary>
    const int NOT_ACCEPTABLE = 406;

    /// <summary>
    /// This one instance goes to the channel and to `Watch` for each request without arguments, so
    /// nothing may add entries to it.
    /// </summary>
    static readonly Dictionary<string, string> s_emptyArguments = [];

    readonly List<IResponder> m_responders = [];
    readonly Dictionary<string, IResponder> m_nameToResponderMap = [];
    readonly ServiceDirectory m_services = new();
    readonly WorkLine m_decoding = new();
    /// <summary>
    /// Requests go out on the current channel. The default channel only replaces it when the
    /// current one is removed, and stays null until `SetDefaultChannel` is called.
    /// </summary>
    ICommunicationChannel? m_currentChannel, m_defaultChannel;
    bool m_isDestroyed;

    public event ServerFailureHandler? OnRequestFailure;
    public event ServerExceptionHandler? OnServerException;
    public event ServerWaitingForResponseHandler? OnWaitingForResponse;

    /// <summary>
    /// One trailing slash is cut because `BuildUrl` adds its own: "host/api/" becomes "host/api".
    /// Answers are matched against this prefix too, so changing it while requests are pending can
    /// keep their services from being found by URL.
    /// </summary>
    public string GatewayUrl { get; set => field = value.EndsWith('/') ? value[..^1] : value; } = "";
    public IGameDataFactory GameDataFactory => gameDataFactory;

    /// <summary>Tracks single requests for callers. Null if this gateway does not support that.</summary>
    protected virtual AnswerWatch? Watch => null;

    /// <summary>The body of a request without a message.</summary>
    protected virtual byte[] EmptyMessage => [];

    public bool AddResponder(IResponder responder, string identifier)
    {
        // The list is checked first, so that a known responder does not get a second name in the
        // map. A result of false leaves both collections unchanged.
        if (m_responders.Contains(responder) || !m_nameToResponderMap.TryAdd(identifier, responder)) return false;
        m_responders.Add(responder);
        responder.OnResponse += HandleSuccessResponse;
        responder.OnError += HandleRequestFailure;
        if (responder is not ICommunicationChannel channel) return true;
        channel.OnWaitingForResponse += HandleWaitingForResponse;
        // The first channel added becomes the current one, but not the default. If it is removed
        // and no default was set, `Announce` throws until another channel arrives.
        m_currentChannel ??= channel;
        return true;
    }

    public bool RemoveResponder(IResponder responder, string identifier)
    {
        if (!m_responders.Contains(responder) || !m_nameToResponderMap.Remove(identifier)) return false;
        m_responders.Remove(responder);
        responder.OnResponse -= HandleSuccessResponse;
        responder.OnError -= HandleRequestFailure;
        if (responder is ICommunicationChannel channel) channel.OnWaitingForResponse -= HandleWaitingForResponse;
        if (responder == m_currentChannel) m_currentChannel = m_defaultChannel;
        return true;
    }

    public IResponder? GetResponder(string identifier) => m_nameToResponderMap.GetValueOrDefault(identifier);
    /// <summary>
    /// This does not subscribe to the channel's events. Its answers are heard only if it is also
    /// added with `AddResponder`.
    /// </summary>
    public void SetDefaultChannel(ICommunicationChannel channel) => m_currentChannel = m_defaultChannel = channel;

    public virtual void SendRequest(
        string serviceName, string methodName, byte[] message, bool showLoadingIndicatorOnDelay, string? authUser = null, string? authPassword = null)
    {
        // After `Destroy` the result is null, the pattern does not match and the request is
        // dropped silently.
        if (Announce(serviceName, methodName, message) is not var (channel, url)) return;
        channel.Send(url, message, showLoadingIndicatorOnDelay, GetRequestContentType(), authUser, authPassword);
    }

    public virtual void SendRequest(
        string serviceName, string methodName, Dictionary<string, string> arguments, bool showLoadingIndicatorOnDelay,
        string? authUser = null, string? authPassword = null)
    {
        if (Announce(serviceName, methodName, arguments) is not var (channel, url)) return;
        channel.Send(url, arguments, showLoadingIndicatorOnDelay, HttpContentTypes.APPLICATION_WWW_FORM, authUser, authPassword);
    }

    public virtual void SendRequest(
        string serviceName, string methodName, bool showLoadingIndicatorOnDelay, string? authUser = null, string? authPassword = null) =>
        SendRequest(serviceName, methodName, s_emptyArguments, showLoadingIndicatorOnDelay, authUser, authPassword);

    public void Ask(string serviceName, string methodName, byte[]? message, bool showLoadingIndicatorOnDelay, Repetition repetition)
    {
        // Null is replaced before `Announce`, so that `Watch` notes the same bytes that are sent
        // and can repeat them.
        message ??= EmptyMessage;
        if (Announce(serviceName, methodName, message, repetition) is not var (channel, url)) return;
        channel.Send(url, message, showLoadingIndicatorOnDelay, GetRequestContentType(), null, null);
    }

    public void AddGenericResponseHandler(string serviceName, IService service) => m_services.Add(serviceName, service);

    public void AddResponseHandler(IService service, IReadOnlyList<Type>? responses)
    {
        foreach (var response in responses ?? []) m_services.Add(response, service);
    }

    public virtual void ResetState() { }

    public void Destroy()
    {
        // Set before the responders are destroyed, so that a request sent from their shutdown is
        // ignored instead of failing for lack of a channel.
        m_isDestroyed = true;
        Watch?.ForgetWaiting();
        // Going backwards keeps the remaining indexes valid if a responder removes itself while it
        // is being destroyed.
        for (int i = m_responders.Count - 1; i >= 0; i--) m_responders[i].Destroy();
        m_responders.Clear();
        m_nameToResponderMap.Clear();
        m_currentChannel = m_defaultChannel = null;
    }

    protected virtual string GetRequestContentType() => HttpContentTypes.APPLICATION_OCTET_STREAM;

    /// <summary>Decodes the body of a response, on a worker thread. The returned objects are handled in reverse order.
    /// Returns null for an empty response, and throws if the body cannot be decoded.</summary>
    protected virtual ResponseObjectData[]? GetResponseObjects(byte[] data, Headers headers, string url) => [new(data)];

    protected virtual bool IsGameExceptionVo(object response) => false;

    /// <summary>Handles a server error whose URL belongs to no service.</summary>
    protected virtual void ShowGameException(object exception, string url) { }

    /// <summary>Handles a received response or push. Overrides must call `Decode`, at once or later.</summary>
    protected virtual void Receive(CommunicationResponseEventArgs response) => Decode(response);

    protected void HandleSuccessResponse(object sender, CommunicationResponseEventArgs args)
    {
        // Both values are taken on arrival, because an override of `Receive` may decode later,
        // when newer requests may have changed what `Watch` knows.
        args.IsOvertaken = Watch?.IsOvertaken(args.Url) == true;
        args.Requests = Watch?.TakeAnswered(args.Url);
        Receive(args);
    }

    protected void Decode(CommunicationResponseEventArgs response) => m_decoding.Add(() =>
    {
        ResponseObjectData[]? objects = null;
        Exception? error = null;
        try
        {
            objects = GetResponseObjects(response.Data, response.Headers, response.Path);
        }
        catch (Exception e)
        {
            // The exception travels to the main thread as a value. If it escaped here, the
            // queueing below would be skipped and the asking service would never hear of the
            // answer.
            error = e;
        }
        MainThreadQueue.QueueOnMainThread(() => HandleResponseObjects(response, objects, error));
    });

    /// <summary>A response that could not be decoded is still passed to the service that sent the request, so that it stops waiting.</summary>
    protected virtual void HandleResponseObjects(CommunicationResponseEventArgs response, ResponseObjectData[]? objects, Exception? error)
    {
        if (error != null)
            ErrorTracking.RecordException(error.GetType().Name, $"The answer of \"{response.Path}\" cannot be read: {error.Message}", error.StackTrace);
        var asked = m_services.ByUrl(GatewayUrl, response.Url);
        // Only null leads to this call. An empty array calls no service here, and an overtaken
        // answer is left out because a newer request has replaced it.
        if (objects == null && !response.IsOvertaken) asked?.HandleCommunication(null, ServerActionType.SAVE, response.Headers, response.Url, false);
        for (int i = (objects?.Length ?? 0) - 1; i >= 0; i--) HandleResponseObject(response, objects![i], asked);
        // A vital service counts as served only by an object whose type is registered for it. An
        // object of an unregistered type still reaches it by URL, yet the failure event is raised
        // as well.
        if (asked is { IsVital: true } && !Serves(objects, asked)) OnRequestFailure?.Invoke(GatewayRequestFailedData.Useless(response.Url));
        // Comes last, so that callers waiting for the request see the state after the services
        // have handled the objects.
        Watch?.TellAnswered(response.Requests, objects, error);
    }

    bool Serves(ResponseObjectData[]? objects, IService service) =>
        objects?.Any(data => data.ResponseObject is { } received && m_services.ByType(received) == service) == true;

    protected void HandleRequestFailure(object sender, CommunicationFailureEventArgs args)
    {
        var failed = Describe(args);
        bool hasSessionEnded = HttpResponseCodes.IsOfEndedSession(failed.ErrorCode);
        // Only code 0, which includes proxy errors after `Describe`, and an ended session are
        // offered for repetition. `Watch` decides whether the request is really sent again.
        bool isRepeated = (failed.ErrorCode == 0 || hasSessionEnded) && Watch?.Repeat(args.Url, hasSessionEnded, SendAgain) == true;
        if (isRepeated && !hasSessionEnded) return;         // the end of a session must be heard of in any case, because it leads to a new login
        // A repeated request stays with `Watch`, since its answer is still to come, so nobody is
        // told that it failed.
        var requests = isRepeated ? null : Watch?.TakeAnswered(args.Url);
        // Without a service `isHandled` stays false, so a 406 reaches `OnRequestFailure` in any
        // case.
        var service = failed.ErrorCode == NOT_ACCEPTABLE ? null : m_services.ByUrl(GatewayUrl, failed.Url);
        bool isHandled = service?.HandleFailure(failed.Url, failed.Error, failed.ErrorCode, failed.Message, failed.Arguments) == true;
        if (!isHandled) OnRequestFailure?.Invoke(failed);
        Watch?.TellFailed(requests);

        // Goes straight to the channel, because `Announce` would note the request a second time.
        // After `Destroy` there is no channel and nothing is sent.
        void SendAgain(string url, byte[] message) => m_currentChannel?.Send(url, message, false, GetRequestContentType(), null, null);
    }

    protected virtual GatewayRequestFailedData Describe(CommunicationFailureEventArgs args) => new()
    {
        Error = args.Error,
        ErrorCode = HttpResponseCodes.IsOfProxy(args.ErrorCode) ? 0 : args.ErrorCode,
        Url = args.Url,
        Arguments = args.Arguments,
        Message = args.Message,
    };

    void HandleWaitingForResponse(object sender, CommunicationWaitingForResponseEventArgs args) =>
        OnWaitingForResponse?.Invoke(new(args.IsWaiting, args.Url));

    void HandleResponseObject(CommunicationResponseEventArgs response, ResponseObjectData data, IService? asked)
    {
        if (data.ResponseObject is not { } received) return;
        if (!IsGameExceptionVo(received))
        {
            // Stands inside the branch for ordinary objects, so outdated data is dropped while a
            // server error in an overtaken answer is still handled.
            if (response.IsOvertaken) return;
            // The type comes before the URL, so an answer to one service can also carry objects
            // for others. The asking service gets what nobody registered for.
            var service = m_services.ByType(received) ?? asked;
            service?.HandleCommunication(received, data.ActionType, response.Headers, response.Url, data.IsNotification);
            return;
        }
        if (asked == null)
        {
            ShowGameException(received, response.Url);
            return;
        }
        // Listeners of the gateway hear of the error before the service that asked reacts to it.
        OnServerException?.Invoke(received, response.Url);
        asked.HandleException(received);
    }

    /// <summary>Returns null after `Destroy`, because services may still send requests in the last frames of the program.</summary>
    (ICommunicationChannel Channel, string Url)? Announce(string serviceName, string methodName, object payload, Repetition repetition = Repetition.Never)
    {
        // Must precede the channel check: `Destroy` clears the channel, so the other order would
        // throw for late requests.
        if (m_isDestroyed) return null;
        if (m_currentChannel == null) throw new InvalidOperationException("[ServerGateway] Unable to send message, no channel available");
        string url = BuildUrl(serviceName, methodName);
        // Noted before the channel gets the request, so that even an immediate answer or failure
        // finds its entry.
        Watch?.NoteSent(serviceName, methodName, url, payload, repetition);
        return (m_currentChannel, url);
    }

    /// <summary>
    /// An empty name is left out together with its slash: "alliance" and "" give
    /// "host/api/alliance", not "host/api/alliance/".
    /// </summary>
    string BuildUrl(string serviceName, string methodName) =>
        serviceName.Length == 0 ? $"{GatewayUrl}/{methodName}"
        : methodName.Length == 0 ? $"{GatewayUrl}/{serviceName}"
        : $"{GatewayUrl}/{serviceName}/{methodName}";
}
