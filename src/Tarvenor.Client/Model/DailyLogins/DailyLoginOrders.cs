using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.DailyLogins;

/// <summary>The player's order to claim a login reward.</summary>
public sealed class DailyLoginOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IDailyLoginService Service { get; set; }

    public static OrderKey Key => new("daily login");

    public bool Claim(int day) => Sender.Send(Key, Service, () => Service.Claim(day));
}
