using Tarvenor.Frame;
using Tarvenor.Frame.Logouts;
using Tarvenor.Net.Channels;

namespace Tarvenor.Net;

/// Reports the outcome of one specific request. A service's promises and one-time callbacks cannot: they are resolved by any response.
public sealed class AnswerWatch : IPostConstruct
{
    const float TIMEOUT = 30;

    /// All pending requests in the order of sending. Responses to the same URL arrive in this order.
    readonly List<SentRequest> m_sent = [];
    readonly List<Watched> m_watched = [];
    readonly List<(IService Service, Action Send)> m_waiting = [];
    Watched? m_isSending;
    bool m_looksAgain;

    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }

    readonly record struct SentRequest(string Url, object Payload, double Time, Watched? Watched);

    internal sealed record Watched(string Service, string? Method, Action<ResponseObjectData[]?> Answered, Action<AnswerFailure> Failed)
    {
        public bool IsSent { get; set; }
        public ResponseObjectData[]? OfflineAnswer { get; set; }
    }

    public void PostConstruct() => LogoutPlayerSignal.AddListener(LogOut);

    /// Tracks the first request that `send` makes on the service, whatever its method.
    public void Run<T>(string service, Action send, Action<T?> answered, Action<AnswerFailure> failed) where T : class =>
        Run(service, null, send, answered, failed);

    /// Calls `send`, then exactly one of the two callbacks: once, on the main thread, after the service has handled the response.
    /// `answered` receives the first `T` of the response to this service and method, or null if it contains none. Pushes are ignored.
    public void Run<T>(string service, string? method, Action send, Action<T?> answered, Action<AnswerFailure> failed) where T : class
    {
        var watched = new Watched(service, method, objects => answered(First<T>(objects)), failed);
        var outer = m_isSending;
        m_isSending = watched;
        try
        {
            send();
        }
        finally
        {
            m_isSending = outer;
        }
        if (watched.OfflineAnswer != null) watched.Answered(watched.OfflineAnswer);
        else if (!watched.IsSent) failed(new(AnswerFailureKind.Refused));
        else if (m_watched.Contains(watched)) RoutineRunner.DelayedCall(TIMEOUT, () => Fail(watched, new(AnswerFailureKind.TimedOut)));
    }

    /// For requests that must not be refused: calls `send` as soon as the service is free. Calls for the same service keep their order.
    public void RunWhenFree(IService service, Action send)
    {
        m_waiting.Add((service, send));
        SendWaiting();
    }

    internal void NoteSent(string service, string method, string url, object payload)
    {
        m_sent.RemoveAll(static request => request.Time < Time.Now - TIMEOUT);
        var watched = m_isSending is { IsSent: false } sending && sending.Service == service && (sending.Method ?? method) == method ? sending : null;
        m_sent.Add(new(url, payload, Time.Now, watched));
        if (watched == null) return;
        watched.IsSent = true;
        m_watched.Add(watched);
    }

    /// Called by offline doubles, which respond without sending a request.
    internal void NoteAnsweredOffline(string service, object? response)
    {
        if (m_isSending is { IsSent: false } sending && sending.Service == service) sending.OfflineAnswer ??= [new(response)];
    }

    /// Finds the requests that a response or failure belongs to. There can be several, because identical pending requests are sent only once.
    internal IReadOnlyList<Watched>? TakeAnswered(string url)
    {
        int query = url.IndexOf('?');
        string path = query < 0 ? url : url[..query];
        int first = m_sent.FindIndex(request => request.Url == path);
        if (first < 0) return null;
        object payload = m_sent[first].Payload;
        var answered = m_sent.FindAll(request => request.Url == path && RequestData.IsSamePayload(request.Payload, payload));
        m_sent.RemoveAll(answered.Contains);
        return [.. answered.Select(request => request.Watched).OfType<Watched>()];
    }

    internal void TellAnswered(IReadOnlyList<Watched>? requests, ResponseObjectData[]? objects, Exception? error)
    {
        bool isForeign = objects is [{ ResponseObject: byte[] }];           // a page from a proxy or a network login
        foreach (var watched in requests ?? [])
        {
            if (error != null || isForeign) Fail(watched, new(AnswerFailureKind.Transport));
            else if (First<Resp.GameError>(objects) is { } refusal) Fail(watched, new(AnswerFailureKind.GameError, refusal));
            else if (m_watched.Remove(watched)) watched.Answered(objects);
        }
    }

    internal void TellFailed(IReadOnlyList<Watched>? requests)
    {
        foreach (var watched in requests ?? []) Fail(watched, new(AnswerFailureKind.Transport));
    }

    static T? First<T>(ResponseObjectData[]? objects) where T : class =>
        objects?.Select(data => data.ResponseObject).OfType<T>().FirstOrDefault();

    void Fail(Watched watched, AnswerFailure failure)
    {
        if (m_watched.Remove(watched)) watched.Failed(failure);
    }

    /// Drops the calls of `RunWhenFree` that are still waiting, when the session has ended.
    internal void ForgetWaiting() => m_waiting.Clear();

    void LogOut()
    {
        ForgetWaiting();
        foreach (var watched in m_watched.ToArray()) Fail(watched, new(AnswerFailureKind.LoggedOut));
    }

    void SendWaiting()
    {
        for (int next; (next = m_waiting.FindIndex(static w => w.Service.IsFree)) >= 0;)
        {
            var send = m_waiting[next].Send;
            m_waiting.RemoveAt(next);
            send();
        }
        if (m_waiting.Count == 0 || m_looksAgain) return;
        m_looksAgain = true;
        RoutineRunner.DelayedCall(0, () =>
        {
            m_looksAgain = false;
            SendWaiting();
        });
    }
}
