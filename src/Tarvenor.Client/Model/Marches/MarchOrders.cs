using Tarvenor.Frame.Orders;
using Tarvenor.Net;

namespace Tarvenor.Model.Marches;

/// <summary>The player's orders to his marches. A method returns false while the last order with its key is pending; otherwise it calls `done` or `failed`.
/// Marches that changed arrive as pushes, which may come just after `done`.</summary>
public sealed class MarchOrders
{
    /// <summary>The key for sending a march, whatever its kind and target, and the one for calling all of them back.</summary>
    public static readonly OrderKey SendKey = new("send march"), RecallAllKey = new("recall marches");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IMarchService Service { get; set; }

    public static OrderKey KeyOfRecall(long marchId) => new("recall march", marchId);

    /// <summary>Sends an army, a spy or goods, by one call of the service: `Send(march => march.SendSpy(…))`.
    /// The call may be made some frames later, so it must not read a view's changing fields.</summary>
    public bool Send(Action<IMarchService> send, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(SendKey, Service, () => send(Service), done, failed);

    public bool Recall(long marchId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOfRecall(marchId), Service, () => Service.RecallMarch(marchId), done, failed);

    public bool RecallAll(Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(RecallAllKey, Service, () => Service.RecallAllMarches(), done, failed);
}
