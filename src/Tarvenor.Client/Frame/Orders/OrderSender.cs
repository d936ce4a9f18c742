using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.StartupData;
using Tarvenor.Net;

namespace Tarvenor.Frame.Orders;

/// <summary>Sends the player's orders and tracks each one from the click to the server's answer.
/// An order waits while its service is busy, and a second order with the same key is rejected.
/// If the answer gets lost, the server may have carried the order out: the player is told so, and his state is loaded again.</summary>
public sealed class OrderSender : IPostConstruct
{
    readonly HashSet<OrderKey> m_pending = [];
    bool m_isLoggedOut;

    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IStartupDataService StartupDataService { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }

    /// <summary>Raised when an order becomes pending and when it ends.</summary>
    public event Action? Changed;

    /// <summary>Raised when an order's answer got lost, before the player is told. Whoever logs him out spares him the notice.</summary>
    public event Action? Lost;

    public void PostConstruct() => LogoutPlayerSignal.AddListener(() => m_isLoggedOut = true);

    public bool IsPending(OrderKey key) => m_pending.Contains(key);

    /// <summary>Returns false, and calls nothing, while an order with the same key is pending.
    /// Otherwise exactly one of `done` and `failed` is called.</summary>
    /// <param name="send">Makes one request on `service`. It may run some frames later, so it must not read a view's changing fields.</param>
    /// <param name="done">The server has carried the order out, and the models are up to date.</param>
    /// <param name="failed">The order was refused or its answer is missing. The player has already been told, unless it was not sent at all.</param>
    public bool Send(OrderKey key, IService service, Action send, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Send<object>(key, service, send, _ => done?.Invoke(), failed);

    /// <summary>As above, for a caller that needs the answer: `done` gets its first `T`, or null if it contains none.</summary>
    public bool Send<T>(OrderKey key, IService service, Action send, Action<T?> done, Action<AnswerFailure>? failed = null) where T : class
    {
        if (!m_pending.Add(key)) return false;
        Changed?.Invoke();
        AnswerWatch.RunWhenFree(service, () =>
        {
            if (m_isLoggedOut) Fail(new(AnswerFailureKind.LoggedOut));
            else AnswerWatch.Run<T>(service.ServiceName, send, Succeed, Fail);
        });
        return true;

        void Succeed(T? answer)
        {
            End(key);
            done(answer);
        }

        void Fail(AnswerFailure failure)
        {
            End(key);
            if (failure.MayBeDone) Lost?.Invoke();
            if (failure.MayBeDone && !m_isLoggedOut) TellOfLoss();
            failed?.Invoke(failure);
        }
    }

    void TellOfLoss()
    {
        StartupDataService.Current();
        GameErrorSignal.Dispatch(new("base.errors.answer_lost_headline", "base.errors.answer_lost", true, false, "", GameErrorCallbackType.None));
    }

    void End(OrderKey key)
    {
        m_pending.Remove(key);
        Changed?.Invoke();
    }
}
