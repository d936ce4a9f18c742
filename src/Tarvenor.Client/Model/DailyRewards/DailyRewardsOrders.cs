using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.DailyRewards;

/// <summary>The player's orders to open the chests of the day. Tiers count from 0.</summary>
public sealed class DailyRewardsOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IDailyRewardsService Service { get; set; }

    public static OrderKey KeyOf(int tier) => new("daily rewards", tier);

    public bool Claim(int tier) => Sender.Send(KeyOf(tier), Service, () => Service.ClaimTier(tier));
}
