using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Stats;

/// <summary>The statistics of players. Those of bots are not counted. Every change is sent to the player automatically.</summary>
sealed class StatBook(World world) : IPlayerPart, IFollowUp
{
    public int Rank => 5;

    /// <summary>Returns 0 for an unknown statistic.</summary>
    public double Value(long player, string stat) => world.Table<StatRow>().Get(player, stat)?.Value ?? 0;

    public void Add(long player, string stat, double value = 1) => Edit(player, stat).Value += value;

    public void Set(long player, string stat, double value) => Edit(player, stat).Value = value;

    /// <summary>Raises the value to the given one, for statistics that are records.</summary>
    public void Reach(long player, string stat, double value)
    {
        if (value > Value(player, stat)) Edit(player, stat).Value = value;
    }

    public void Follow(long player, PushQueue push)
    {
        foreach (var row in world.Table<StatRow>().ChangedOf(player)) push.Save(player, Message(row));
    }

    public List<Shr.PlayerStat> Of(long player) => [.. world.Table<StatRow>().Of(player).Select(Message)];
    public void Tell(long player, Resp.DynamicStartupData state) => state.stats = Of(player);

    /// <summary>Returns an unsaved row for a bot.</summary>
    StatRow Edit(long player, string stat)
    {
        if (world.Table<PlayerRow>().Get(player) == null) return new();
        return world.Table<StatRow>().Edit(player, stat) ?? world.Table<StatRow>().Add(player, stat, new());
    }

    static Shr.PlayerStat Message(StatRow row) => new() { type = row.Key, value = row.Value };
}
