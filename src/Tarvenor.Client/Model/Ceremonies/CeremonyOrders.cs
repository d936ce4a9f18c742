using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Ceremonies;

/// <summary>The player's orders for ceremonies. Each ceremony takes one order at a time.</summary>
public sealed class CeremonyOrders
{
    const string SOURCE = "sanctuary";

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public ICeremoniesService Service { get; set; }

    public static OrderKey KeyOf(long id) => new("ceremony", id);

    /// <param name="ankhs">Above 0, the ceremony ends at once for this price.</param>
    public bool Start(long id, int ankhs, Action? done = null) => Sender.Send(KeyOf(id), Service, () => Service.Start(id, ankhs), done);
    public bool Cancel(long id) => Sender.Send(KeyOf(id), Service, () => Service.Cancel(id));
    public bool Claim(long id, Action? done = null) => Sender.Send(KeyOf(id), Service, () => Service.Claim(id, SOURCE), done);
}
