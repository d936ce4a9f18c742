using Tarvenor.Frame;
using Tarvenor.Frame.Logouts;
using Tarvenor.Net.Channels;

namespace Tarvenor.Net;

/// <summary>Reports the outcome of one specific request. A service's promises and one-time callbacks cannot: they are resolved by any response.</summary>
public sealed class AnswerWatch : IPostConstruct
{
    const float TIMEOUT = 30;

    /// <summary>A lost request is sent again after 1, 2, 4 and 8 seconds.</summary>
    const int MOST_REPETITIONS = 4;

    /// <summary>All pending requests in the order of sending. Responses to the same URL arrive in this order.</summary>
    readonly List<SentRequest> m_sent = [];

    /// <summary>Requests without an answer, until they are sent again. Each entry holds identical ones.</summary>
    readonly List<SentRequest[]> m_lost = [];
    readonly List<Watched> m_watched = [];
    readonly List<(IService Service, Action Send)> m_waiting = [];
    /// <summary>By URL, the last payload of questions that replace each other.</summary>
    readonly Dictionary<string, object> m_latest = [];
    Watched? m_isSending;
    bool m_looksAgain;

    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }

    readonly record struct SentRequest(string Url, object Payload, double Time, Watched? Watched, Repetition Repetition, int Repetitions = 0)
    {
        public bool IsSameAs(SentRequest other) => Url == other.Url && RequestData.IsSamePayload(Payload, other.Payload);
    }

    internal sealed record Watched(string Service, string? Method, Action<ResponseObjectData[]?> Answered, Action<AnswerFailure> Failed)
    {
        public bool IsSent { get; set; }
        public bool IsQuestion { get; set; }
        public ResponseObjectData[]? OfflineAnswer { get; set; }
    }

    public void PostConstruct() => LogoutPlayerSignal.AddListener(LogOut);

    /// <summary>Tracks the first request that `send` makes on the service, whatever its method.</summary>
    public void Run<T>(string service, Action send, Action<T?> answered, Action<AnswerFailure> failed) where T : class =>
        Run(service, null, send, answered, failed);

    /// <summary>Calls `send`, then exactly one of the two callbacks: once, on the main thread, after the service has handled the response.
    /// `answered` receives the first `T` of the response to this service and method, or null if it contains none. Pushes are ignored.</summary>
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

    /// <summary>For requests that must not be refused: calls `send` as soon as the service is free. Calls for the same service keep their order.</summary>
    public void RunWhenFree(IService service, Action send)
    {
        m_waiting.Add((service, send));
        SendWaiting();
    }

    /// <summary>Whether a call of `Run` waits for the service to send its request.</summary>
    internal bool IsTracking(string service) => m_isSending is { IsSent: false } sending && sending.Service == service;

    internal void NoteSent(string service, string method, string url, object payload, Repetition repetition)
    {
        m_sent.RemoveAll(static request => request.Time < Time.Now - TIMEOUT);
        var watched = m_isSending is { IsSent: false } sending && sending.Service == service && (sending.Method ?? method) == method ? sending : null;
        m_sent.Add(new(url, payload, Time.Now, watched, repetition));
        if (repetition == Repetition.WhileLatest) m_latest[url] = payload;
        if (watched == null) return;
        (watched.IsSent, watched.IsQuestion) = (true, repetition != Repetition.Never);
        m_watched.Add(watched);
    }

    /// <summary>Called by offline doubles, which respond without sending a request.</summary>
    internal void NoteAnsweredOffline(string service, object? response)
    {
        if (m_isSending is { IsSent: false } sending && sending.Service == service) sending.OfflineAnswer ??= [new(response)];
    }

    /// <summary>Sends a lost question again after a while. Returns false for orders, and if it has been repeated often enough.</summary>
    /// <param name="wasRefused">The session had ended, so the server has not even read the request. An order that somebody waits for is repeated, too.</param>
    internal bool Repeat(string url, bool wasRefused, Action<string, byte[]> send)
    {
        if (FindSent(url) is not [{ Payload: byte[] message, Repetitions: < MOST_REPETITIONS } first, ..] lost) return false;
        if (first.Repetition == Repetition.Never && !(wasRefused && IsWaitedFor(first))) return false;
        m_sent.RemoveAll(lost.Contains);
        m_lost.Add(lost);
        RoutineRunner.DelayedCall(1 << first.Repetitions, () =>
        {
            if (!m_lost.Remove(lost)) return;           // an identical request has been answered meanwhile
            if (!IsWanted(first))
            {
                TellFailed([.. lost.Select(request => request.Watched).OfType<Watched>()]);
                return;
            }
            m_sent.AddRange(lost.Select(request => request with { Time = Time.Now, Repetitions = first.Repetitions + 1 }));
            send(first.Url, message);
        });
        return true;
    }

    /// <summary>Whether a lost request still makes sense. The player may have been told of an order that it has failed.</summary>
    bool IsWanted(SentRequest lost) => lost.Repetition switch
    {
        Repetition.Never => IsWaitedFor(lost),
        Repetition.WhileLatest => RequestData.IsSamePayload(lost.Payload, m_latest[lost.Url]),
        _ => true,
    };

    bool IsWaitedFor(SentRequest request) => request.Watched is { } watched && m_watched.Contains(watched);

    /// <summary>Whether the response that has just arrived would replace the one to a later question. `TakeAnswered` forgets this.</summary>
    internal bool IsOvertaken(string url) => FindSent(url) is [{ Repetition: Repetition.WhileLatest } first, ..] && !IsWanted(first);

    /// <summary>Returns those who wait for this response or failure, or null if nothing was sent to this URL.</summary>
    internal IReadOnlyList<Watched>? TakeAnswered(string url)
    {
        if (FindSent(url) is not [var first, ..] answered) return null;
        m_sent.RemoveAll(answered.Contains);
        var lost = m_lost.FindAll(requests => requests[0].IsSameAs(first));
        m_lost.RemoveAll(lost.Contains);
        return [.. lost.SelectMany(requests => requests).Concat(answered).Select(request => request.Watched).OfType<Watched>()];
    }

    /// <summary>Finds the requests that a response or failure belongs to.
    /// There can be several, because identical pending requests are sent only once.</summary>
    SentRequest[] FindSent(string url)
    {
        int query = url.IndexOf('?');
        string path = query < 0 ? url : url[..query];
        int first = m_sent.FindIndex(request => request.Url == path);
        return first < 0 ? [] : [.. m_sent.Where(request => request.IsSameAs(m_sent[first]))];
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
        bool isLost = failure.Kind is AnswerFailureKind.Transport or AnswerFailureKind.TimedOut;
        if (m_watched.Remove(watched)) watched.Failed(failure with { MayBeDone = isLost && !watched.IsQuestion });
    }

    /// <summary>Drops all that would still be sent, when the session has ended.</summary>
    internal void ForgetWaiting()
    {
        m_waiting.Clear();
        m_lost.Clear();
    }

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
