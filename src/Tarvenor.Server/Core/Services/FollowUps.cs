using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Core.Services;

/// <summary>Runs the follow-ups of a step.</summary>
sealed class FollowUps(World world, IReadOnlyList<IFollowUp> all, IReadOnlyList<IWorldFollowUp> worldFollowUps)
{
    readonly IFollowUp[] _ordered = [.. all.OrderBy(f => f.Rank)];

    public void Run(PushQueue push) => Run(world.ChangedOwners, push);

    /// <summary>Runs after each start, because a new version may have other rules than the stored results.</summary>
    public void RunForAll(PushQueue push) => Run(world.Table<PlayerRow>().All.Select(p => p.Owner), push);

    void Run(IEnumerable<long> owners, PushQueue push)
    {
        foreach (long player in owners.Where(o => world.Table<PlayerRow>().Get(o) != null).ToArray())
            foreach (var followUp in _ordered) followUp.Follow(player, push);
        foreach (var followUp in worldFollowUps) followUp.Follow(push);
    }
}
