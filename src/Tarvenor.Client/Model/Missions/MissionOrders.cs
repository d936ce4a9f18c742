/*
 * Sends the claim of a mission's reward through OrderSender, under a key that contains the
 * mission's id, so claims of different missions have different keys.
 */
using Tarvenor.Frame.Orders;

namespace Tarvenor.Model.Missions;

/// <summary>The player's orders to claim the rewards of missions.</summary>
public sealed class MissionOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IMissionsService Service { get; set; }

    public static OrderKey KeyOf(string missionId) => new("mission", missionId);

    public bool Claim(string missionId, Action? done = null) => Sender.Send(KeyOf(missionId), Service, () => Service.Claim(missionId), done);
}
