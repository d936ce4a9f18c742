/*
 * Serializes requests over one provider. Send puts a request in the queue unless an equal one is
 * under way, and SendNextRequest passes the head to the provider if none is active. The provider's
 * response or error takes the request off the queue, informs the listeners, and only then recycles
 * it and starts the next. A non-null m_activeRequest is the lock that keeps a second request from
 * starting meanwhile. A change to Disconnected empties everything.
 */
using Tarvenor.Frame;

namespace Tarvenor.Net.Channels;

/// <summary>Sends one request at a time, drops duplicates, and reports slow responses.</summary>
public sealed class QueuedCommunicationChannel : AbstractCommunicationChannel
{
    const float DELAY_UNTIL_WAITING_FOR_RESPONSE = 1;

    /// <summary>The active request stays at the head until its response arrives.</summary>
    readonly Queue<RequestData> m_requestQueue = new();
    /// <summary>
    /// Holds finished requests for reuse; they are reset before they are pushed, so no password
    /// stays in the pool.
    /// </summary>
    readonly Stack<RequestData> m_requestDataPool = new();
    readonly IRoutineRunner m_routineRunner;
    readonly Alarm m_waitingForResponse;
    readonly Action m_sendNextRequest;
    RequestData? m_activeRequest;
    /// <summary>
    /// The first is true between the two waiting events of a slow request; the second only while
    /// listeners are told of a failure.
    /// </summary>
    bool m_isWaitingForResponse, m_activeHasFailed;

    public QueuedCommunicationChannel(IConnectionProvider connectionProvider, IRoutineRunner routineRunner) : base(connectionProvider)
    {
        m_routineRunner = routineRunner;
        m_waitingForResponse = new(routineRunner);
        m_sendNextRequest = SendNextRequest;
        // Subscribed in the constructor and thus called first: the old requests are gone before
        // other listeners hear of the drop.
        OnStateChange += HandleStateChange;
    }

    /// <summary>Seconds between a response and the next request.</summary>
    public float SendDelay { get; set; }

    public override void Send(string url, Dictionary<string, string> arguments, bool showLoadingIndicatorOnDelay,
        string contentType, string? authUser, string? authPassword) =>
        Add(url, arguments, showLoadingIndicatorOnDelay, contentType, authUser, authPassword);

    public override void Send(string url, byte[] data, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword) =>
        Add(url, data, showLoadingIndicatorOnDelay, contentType, authUser, authPassword);

    public override void Send(string url, string message, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword) =>
        Add(url, message, showLoadingIndicatorOnDelay, contentType, authUser, authPassword);

    protected override void OnProviderResponse(object sender, ConnectionResponseEventArgs args)
    {
        EndActiveRequest(args.Url);
        // The finally block keeps the queue moving if a listener throws. A request that a listener
        // sends in here is only queued, as the answered one is still active, and starts
        // afterwards.
        try
        {
            base.OnProviderResponse(sender, args);
        }
        finally
        {
            ProcessNextRequest();
        }
    }

    protected override void OnProviderError(object sender, ConnectionFailureEventArgs args)
    {
        EndActiveRequest(args.Url);
        // Lets IsUnderWay ignore the failed request, so that a listener can queue it again from
        // OnError.
        m_activeHasFailed = true;
        try
        {
            base.OnProviderError(sender, args);
        }
        finally
        {
            m_activeHasFailed = false;
            ProcessNextRequest();
        }
    }

    protected override void OnProviderDisconnected(object sender, ConnectionClosedEventArgs args)
    {
        // Called directly because the base raises no state change if the channel already counts as
        // disconnected. Otherwise HandleStateChange calls it again, which then finds nothing to
        // drop.
        Reset();
        base.OnProviderDisconnected(sender, args);
    }

    void Add(string url, object payload, bool showLoadingIndicatorOnDelay, string contentType, string? authUser, string? authPassword)
    {
        if (!m_requestDataPool.TryPop(out var request)) request = new();
        request.Url = url;
        request.Payload = payload;
        request.ContentType = contentType;
        request.ShowLoadingIndicatorOnDelay = showLoadingIndicatorOnDelay;
        request.AuthUser = authUser;
        request.AuthPassword = authPassword;
        // The delay flag is not part of the comparison: the request that came first decides
        // whether a slow answer is reported.
        if (!IsUnderWay(request)) m_requestQueue.Enqueue(request);      // otherwise the answer to the identical request serves both
        SendNextRequest();
    }

    bool IsUnderWay(RequestData request)
    {
        // The active request is checked apart from the queue, since it has already left the queue
        // while its response is handled.
        if (!m_activeHasFailed && m_activeRequest?.IsSameAs(request) == true) return true;
        foreach (var waiting in m_requestQueue)
            if (waiting.IsSameAs(request)) return true;
        return false;
    }

    void SendNextRequest()
    {
        // Peeks instead of dequeuing, so the active request stays at the head. With an empty queue
        // TryPeek sets the field to null, which leaves the channel idle.
        if (m_activeRequest != null || !m_requestQueue.TryPeek(out m_activeRequest)) return;
        var request = m_activeRequest;
        // Set before sending, so that an answer or exception from within the call finds the alarm
        // and cancels it.
        if (request.ShowLoadingIndicatorOnDelay) m_waitingForResponse.Set(DELAY_UNTIL_WAITING_FOR_RESPONSE, SetWaitingForResponse);
        try
        {
            SendToProvider(request);
        }
        catch
        {
            EndActiveRequest(request.Url);      // no answer will arrive, and the queue must continue
            m_activeRequest = null;
            throw;
        }
    }

    void SendToProvider(RequestData request)
    {
        var (url, type, user, password) = (request.Url, request.ContentType, request.AuthUser, request.AuthPassword);
        // Add stores the payload as an object, so its runtime type has to select the overload
        // again.
        switch (request.Payload)
        {
            case Dictionary<string, string> form: ConnectionProvider.Send(url, form, type, user, password); break;
            case byte[] data: ConnectionProvider.Send(url, data, type, user, password); break;
            case string text: ConnectionProvider.Send(url, text, type, user, password); break;
        }
    }

    void SetWaitingForResponse()
    {
        m_isWaitingForResponse = true;
        // A request is active whenever the alarm fires, because each path that ends one cancels
        // the alarm first.
        TriggerWaitingForResponseEvent(m_activeRequest!.Url, true);
    }

    void ClearWaitingForResponse(string url)
    {
        m_waitingForResponse.Cancel();
        // A request answered within the second raises neither event; a slower one raises true and
        // later false.
        if (!m_isWaitingForResponse) return;
        m_isWaitingForResponse = false;
        TriggerWaitingForResponseEvent(url, false);
    }

    /// <summary>The request stays active while its response is handled, so that a listener's identical request counts as a duplicate.
    /// After a failure, a listener may send the same request again.</summary>
    void EndActiveRequest(string url)
    {
        ClearWaitingForResponse(url);
        if (m_activeRequest != null) m_requestQueue.TryDequeue(out _);
    }

    void ProcessNextRequest()
    {
        if (m_activeRequest != null)
        {
            // This empties the form that the sender passed in, so listeners must read what they
            // need from it during the event.
            m_activeRequest.Reset();
            m_requestDataPool.Push(m_activeRequest);
            m_activeRequest = null;
        }
        if (m_requestQueue.Count == 0) return;
        // A Send during the delay starts the next request at once; the delayed call then finds it
        // active and does nothing.
        if (SendDelay > 0) m_routineRunner.DelayedCall(SendDelay, m_sendNextRequest);
        else SendNextRequest();
    }

    void HandleStateChange(object sender, CommunicationStateChangeEventArgs args)
    {
        if (args.NewState == ChannelConnectionState.Disconnected) Reset();
    }

    /// <summary>Drops all requests without an event: callers are notified by the channel's state change only.</summary>
    void Reset()
    {
        m_requestQueue.Clear();
        // Ends a waiting state that listeners were told of, which would otherwise stay on.
        ClearWaitingForResponse("");
        m_activeRequest?.Reset();
        m_activeRequest = null;
    }
}
