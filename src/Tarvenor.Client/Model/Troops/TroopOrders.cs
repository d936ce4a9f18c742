using Tarvenor.Frame.Orders;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Troops;

/// <summary>The player's orders for troops. Each kind of troop, and the hospital, takes one order at a time:
/// a method returns false while the last one is pending.</summary>
public sealed class TroopOrders
{
    public static readonly OrderKey HealingKey = new("healing", 0);

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public ITroopService Service { get; set; }

    public static OrderKey KeyOf(UiTroopId type) => new("troops", (int)type);

    /// <summary>A premium cost of 0 starts a timed training; a greater one delivers the troops at once.</summary>
    public bool Train(UiTroopId type, int amount, int premiumCost, Action? done = null) =>
        Sender.Send(KeyOf(type), Service, () => Service.Produce(UiEnumHelper.Convert(type), amount, premiumCost), done);

    public bool CancelTraining(UiTroopId type) => Sender.Send(KeyOf(type), Service, () => Service.CancelTrain(UiEnumHelper.Convert(type)));

    public bool Dismiss(UiTroopId type, int amount, Action? done = null) =>
        Sender.Send(KeyOf(type), Service, () => Service.Destroy(UiEnumHelper.Convert(type), amount), done);

    public bool Heal(IReadOnlyDictionary<UiTroopId, int> troops, int premiumCost, Action? done = null)
    {
        // The order may wait for the service, and the caller's choice may change meanwhile.
        var chosen = troops.ToDictionary();
        return Sender.Send(HealingKey, Service, () => Service.Heal(chosen, premiumCost), done);
    }

    public bool CancelHealing() => Sender.Send(HealingKey, Service, () => Service.CancelHeal());
    public bool RequestHealingHelp() => Sender.Send(HealingKey, Service, () => Service.RequestHealingHelp());
}
