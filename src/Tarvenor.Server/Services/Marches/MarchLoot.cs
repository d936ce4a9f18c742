namespace Tarvenor.Server.Services.Marches;

/// Loot that an army carries home, with the category and type of a reward.
public sealed record MarchLoot(string Category, string Type, long Amount)
{
    internal Resp.Reward ToReward() => new() { category = Category, type = Type, amount = Amount };
}
