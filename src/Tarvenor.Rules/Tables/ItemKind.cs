namespace Tarvenor.Rules.Tables;

/// <summary>The definition of an item: its effect and its price.</summary>
/// <param name="Value">The effect's parameter, such as an amount or a number of seconds.</param>
/// <param name="Ankhs">The price in the shop; 0 if it is not for sale.</param>
public sealed record ItemKind(string Id, Shr.ItemCategory Category, Shr.EffectType Effect, double Value, int Ankhs)
{
    /// <summary>The name of a resource or a kind of troops, if the effect requires one.</summary>
    public string Parameter { get; init; } = "";
    public Boost? Modifier { get; init; }
    /// <summary>The item that is required to open this one, and is consumed with it.</summary>
    public string? Key { get; init; }
    public IReadOnlyList<Gift> Contents { get; init; } = [];
    /// <summary>The number of rewards that are selected from the contents; 0 for all.</summary>
    public int Picks { get; init; }

    /// <param name="Factor">0.25 for 25 % more.</param>
    public sealed record Boost(Shr.ModifierTarget Target, Shr.BoostCategory Category, float Factor, int Hours);
}
