/*
 * Routes each order to the alliance or the temples by its group and sends it through `OrderSender`
 * under a key that decides which orders block each other. The methods pass on the sender's result,
 * which is false if the order was not sent.
 */
using Tarvenor.Frame.Orders;
using Tarvenor.Model.Alliances;

namespace Tarvenor.Model.DivinePowers;

/// <summary>The player's orders for divine powers. Each tree takes one order at a time. A level is the index of the one to be researched, from 0.</summary>
public sealed class ResearchOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IDivinePowersService Temples { get; set; }
    [Inject] public IAlliancesService Alliance { get; set; }

    /// <summary>
    /// Research, cancelling, favorites and donations of a group share this key. While a donation in
    /// `War` is pending, a cancellation in `War` is refused, but one in `Wealth` can go out.
    /// </summary>
    public static OrderKey KeyOf(UiDivinePowerGroup group) => new("research", (int)group);

    /// <param name="ankhs">Above 0, a temple finishes the research at once for this price.</param>
    public bool Research(string id, UiDivinePowerGroup group, int level, int ankhs, Action? done = null)
    {
        // The price is not passed on for alliance powers.
        if (group.IsOfAlliance()) return Sender.Send(KeyOf(group), Alliance, () => Alliance.Research(id, group, level), done);
        // Level 0 is the first level and needs an activation; from 1 on, the power is upgraded.
        return level == 0
            ? Sender.Send(KeyOf(group), Temples, () => Temples.Activate(id, group, ankhs), done)
            : Sender.Send(KeyOf(group), Temples, () => Temples.Upgrade(id, group, level, ankhs), done);
    }

    public bool Cancel(string id, UiDivinePowerGroup group, int level) => group.IsOfAlliance()
        ? Sender.Send(KeyOf(group), Alliance, () => Alliance.Cancel(id, group, level))
        : Sender.Send(KeyOf(group), Temples, () => Temples.Cancel(id, group, level));

    public bool Favorite(string id, UiDivinePowerGroup group, int level) => Sender.Send(KeyOf(group), Alliance, () => Alliance.Favorite(id, group, level));

    public bool Donate(string id, UiDivinePowerGroup group, int level, int option, UiResourceType resource, int amount, Action done) =>
        Sender.Send(KeyOf(group), Alliance, () => Alliance.Donate(id, group, level, option, resource, amount), done);

    /// <summary>
    /// The key has no id, so there is one pending reset at most, and it does not block a tree.
    /// </summary>
    public bool ResetCooldown(int ankhs) => Sender.Send(new("donation cooldown"), Alliance, () => Alliance.ResetCooldown(UiResourceType.Ankh, ankhs));

    /// <summary>
    /// Keyed by power, so options for several powers can be requested side by side, even while an
    /// order for their tree is pending.
    /// </summary>
    public bool GetDonationOptions(string id, UiDivinePowerGroup group, int level) =>
        Sender.Send(new("donation options", id), Alliance, () => Alliance.GetDonationOptions(id, group, level));
}
