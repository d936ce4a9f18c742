namespace Tarvenor.Rules.Tables;

/// One kind of item: what it does and what it costs.
/// <param name="Value">What the effect needs: an amount, or seconds.</param>
/// <param name="Ankhs">The price in the shop; 0 is not for sale.</param>
public sealed record ItemKind(string Id, Shr.ItemCategory Category, Shr.EffectType Effect, double Value, int Ankhs)
{
    /// Of what the effect gives: the name of a resource or of a kind of troops.
    public string Parameter { get; init; } = "";
    public Boost? Modifier { get; init; }
    /// The item that opens this one, and is used up with it.
    public string? Key { get; init; }
    public IReadOnlyList<Gift> Contents { get; init; } = [];
    /// How many of the contents one gets; 0 for all.
    public int Picks { get; init; }

    /// <param name="Factor">0.25 for 25 % more.</param>
    public sealed record Boost(Shr.ModifierTarget Target, Shr.BoostCategory Category, float Factor, int Hours);
}
