namespace Tarvenor.Server.Services.Troops;

/// <summary>A running training or healing of one kind of troop.</summary>
/// <param name="Paid">The costs, half of which are refunded if the order is cancelled.</param>
public sealed record TroopOrder(int Amount, long StartedAt, long DoneAt, Dictionary<Shr.ResourceName, int> Paid)
{
    internal static TroopOrder Begin(int amount, long now, long seconds, IEnumerable<Shr.Cost> costs) =>
        new(amount, now, now + seconds, costs.ToDictionary(c => c.resourceName, c => c.amount));

    internal Resp.DelayedValueChange ToMessage() => new() { value = Amount, startedAt = StartedAt, doneAt = DoneAt };
}
