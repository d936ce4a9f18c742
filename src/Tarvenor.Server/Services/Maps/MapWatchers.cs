using System.Globalization;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Stores the area that each player is looking at, and notifies the player of changes there.
/// A job keeps only the watched sectors up to date. All others are updated on their next access.</summary>
sealed class MapWatchers(World world, SectorRenewal renewal, MapChanges changes) : IWorldFollowUp
{
    const string RENEWAL_JOB = "map_renewal";

    readonly Dictionary<long, Watcher> _watchers = [];

    public bool IsWatching(long player) => _watchers.ContainsKey(player);

    /// <summary>Call this after the objects for the response have been collected. Only a full response brings the player up to date;
    /// partial ones do not.</summary>
    public void Watch(long player, TileArea area, bool hasFullAnswer, PushQueue push)
    {
        if (hasFullAnswer) _watchers.Remove(player);
        Invalidate(push);       // collecting the objects may have changed the sectors
        _watchers[player] = new(area, _watchers.GetValueOrDefault(player).InvalidatedAt);
        PlanRenewals();
    }

    public void Leave(long player) => _watchers.Remove(player);

    public void Follow(PushQueue push)
    {
        foreach (var sector in WatchedSectors()) renewal.BringUpToDate(sector);
        Invalidate(push);
        PlanRenewals();
    }

    [Job(RENEWAL_JOB)]
    void Renew(JobRow job, PushQueue push) => renewal.BringUpToDate(new(int.Parse(job.Target, CultureInfo.InvariantCulture)));

    void Invalidate(PushQueue push)
    {
        foreach (var (player, watcher) in _watchers.ToArray())
        {
            // A second push in the same second is unnecessary, because the client's full request for the first one has not arrived yet.
            if (watcher.InvalidatedAt == world.Now || !changes.AnyIn(watcher.Area)) continue;
            _watchers[player] = watcher with { InvalidatedAt = world.Now };
            push.Save(player, new Resp.MapInvalidate { coordinates = watcher.Area.LowerLeft.ToMessage(), coordinates2 = watcher.Area.UpperRight.ToMessage() });
        }
        changes.Clear();
    }

    void PlanRenewals()
    {
        foreach (var sector in WatchedSectors())
        {
            string target = sector.Index.ToString(CultureInfo.InvariantCulture);
            if (renewal.NextChange(sector) is not { } due) continue;
            if (world.Table<JobRow>().Of(0).Any(job => job.Kind == RENEWAL_JOB && job.Target == target && job.RunsAt <= due)) continue;
            world.Unplan(RENEWAL_JOB, 0, target);
            world.Plan(due, RENEWAL_JOB, 0, target);
        }
    }

    /// <summary>Ignores players who have not sent a request since the last push, so that disconnected clients keep no jobs running.</summary>
    MapSector[] WatchedSectors() =>
        [.. _watchers.Values.Where(watcher => watcher.InvalidatedAt == null).SelectMany(watcher => MapSector.Under(watcher.Area)).Distinct()];

    /// <summary>`InvalidatedAt` is the time of the last push since the player's last full request.</summary>
    readonly record struct Watcher(TileArea Area, long? InvalidatedAt);
}
