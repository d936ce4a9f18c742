namespace Tarvenor.Server.Services.Marches;

/// <summary>Loot that an army carries home, with the category and type of a reward.</summary>
public sealed record MarchLoot(string Category, string Type, long Amount)
{
    internal Resp.Reward ToReward() => new() { category = Category, type = Type, amount = Amount };
}
