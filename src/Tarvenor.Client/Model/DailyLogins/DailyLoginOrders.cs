using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.DailyLogins;

/// The player's order to claim a login reward.
public sealed class DailyLoginOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IDailyLoginService Service { get; set; }

    public static OrderKey Key => new("daily login");

    public bool Claim(int day) => Sender.Send(Key, Service, () => Service.Claim(day));
}
