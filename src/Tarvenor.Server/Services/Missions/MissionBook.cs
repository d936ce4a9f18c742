/*
 * Keeps one MissionRow per player and chain, moving it through the chain's missions in the order
 * of their steps. Follow opens chains and marks the open mission as done, Claim moves a done row
 * to the next step, and Tell sends the rows at startup. Whether a mission can be opened or is met
 * is left to the IMissionGoal of its type, and a type without a goal counts as neither.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Missions;

/// <summary>Opens missions and detects when they are completed.</summary>
sealed class MissionBook(World world, IReadOnlyList<IMissionGoal> goals) : IPlayerPart, IFollowUp
{
    static readonly IReadOnlyDictionary<string, MissionTable.Mission[]> s_chains =
        MissionTable.All.GroupBy(m => m.Chain).ToDictionary(g => g.Key, g => g.OrderBy(m => m.Step).ToArray());

    static readonly Dictionary<string, MissionTable.Mission> s_byId = MissionTable.All.ToDictionary(m => m.Id);

    /// <summary>Runs after a new city has been placed on the map, on which the first hunting missions depend.</summary>
    public int Rank => 10;

    /// <summary>Opens the next mission of the chain, if there is one.</summary>
    public MissionTable.Mission Claim(long player, string id, PushQueue push)
    {
        var mission = s_byId.GetValueOrDefault(id) ?? throw Refusal.UnknownId();
        var row = world.Table<MissionRow>().Get(player, mission.Chain);
        // Only the chain's current mission can be claimed, and only once, since the row moves on
        // below. With steps 1, 2 and 3, claiming 1 leaves the row at 2, not done, even if 2 is met
        // already; Follow finds that out.
        if (row?.Id != id || !row.IsDone) throw Refusal.WrongState();
        world.Table<MissionRow>().Edit(row);
        var next = s_chains[mission.Chain].FirstOrDefault(m => m.Step > mission.Step);
        row.Id = next?.Id ?? "";
        row.IsDone = false;
        if (next != null) push.Save(player, Message(row));
        return mission;
    }

    public void Follow(long player, PushQueue push)
    {
        var table = world.Table<MissionRow>();
        foreach (var (chain, missions) in s_chains)
        {
            var row = table.Get(player, chain);
            if (row == null && IsOpen(player, missions[0])) row = Open(player, chain, missions, push);
            // Null rows, finished chains with no id and missions waiting to be claimed are passed
            // over before the lookup, which throws if a stored id is no longer in MissionTable.
            if (row is not { IsDone: false, Id.Length: > 0 } || !IsMet(player, s_byId[row.Id])) continue;
            table.Edit(row).IsDone = true;
            push.Save(player, Message(row));
        }
    }

    public void Tell(long player, Resp.DynamicStartupData state) =>
        state.missions = [.. world.Table<MissionRow>().Of(player).Where(r => r.Id.Length > 0).Select(Message)];

    /// <summary>Skips missions whose goal has been reached already.</summary>
    MissionRow Open(long player, string chain, MissionTable.Mission[] missions, PushQueue push)
    {
        // If all are met, the last mission is opened, and Follow marks it as done in the same
        // pass, so its reward can still be claimed.
        var first = missions.FirstOrDefault(m => !IsMet(player, m)) ?? missions[^1];
        var row = world.Table<MissionRow>().Add(player, chain, new() { Id = first.Id });
        push.Save(player, Message(row));
        return row;
    }

    bool IsOpen(long player, MissionTable.Mission mission) => Goal(mission)?.IsOpen(player, mission) ?? false;
    bool IsMet(long player, MissionTable.Mission mission) => Goal(mission)?.IsMet(player, mission) ?? false;

    IMissionGoal? Goal(MissionTable.Mission mission) => goals.FirstOrDefault(goal => goal.Type == mission.Type);

    static Resp.Mission Message(MissionRow row) => new() { id = row.Id, state = row.IsDone ? Resp.MissionState.CLAIMABLE : Resp.MissionState.OPEN };
}
