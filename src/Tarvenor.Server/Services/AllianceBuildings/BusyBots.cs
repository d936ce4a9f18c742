/*
 * Keeps bots coming to buildings of alliances that have an active player. Follow looks through the
 * alliance's buildings, Attract plans a job where there is work, and Help sends at most one bot
 * and then calls Follow for the alliance's players, which plans the next arrival. This chain ends
 * when no work is left or no player is active, until Follow is called for an active player again.
 * The job holds only the building; its task is determined afresh each time.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Bots that construct and repair the buildings of players' alliances, and gather there.</summary>
sealed class BusyBots(
    World world, AllianceBuildingBook buildings, BuildingArmies armies, BuildingWork work, BotCrews bots, BotMuster muster, AllianceBook alliances,
    MemberActivity activity)
    : IFollowUp
{
    const string JOB = "alliance_building_bots";
    /// <summary>In seconds: the time until the next bot arrives to work, and to gather.</summary>
    const int SOON = 60, LATER = 1200;
    const int SHARE_OF_ARMY = 2, MOST_GATHERERS = 4;

    /// <summary>
    /// An action without an entry here attracts no bots. The pause is the delay before the next bot
    /// arrives.
    /// </summary>
    static readonly Dictionary<Shr.AllianceBuildingAction, (Shr.MarchType March, int Pause)> s_tasks = new()
    {
        [AllianceBuildingAction_CONSTRUCT] = (Shr.MarchType.MarchType_CONSTRUCT, SOON),
        [AllianceBuildingAction_REPAIR] = (Shr.MarchType.MarchType_REPAIR, SOON),
        [AllianceBuildingAction_FARM] = (Shr.MarchType.MarchType_FARM, LATER),
    };

    public int Rank => 20;

    /// <summary>Bots pause when no player has been online for a day.</summary>
    public void Follow(long player, PushQueue push)
    {
        if (alliances.MemberOf(player) is not { } member || !activity.IsPlaying(player)) return;
        foreach (var building in buildings.All.Where(building => building.Site!.AllianceId == member.AllianceId)) Attract(building);
    }

    /// <summary>Schedules the arrival of bots if there is something to do.</summary>
    public void Attract(MapThingRow building)
    {
        if (TaskAt(building) is var (_, pause)) world.PlanOnce(pause, JOB, 0, BuildingProgress.TargetOf(building));
    }

    [Job(JOB)]
    void Help(JobRow job, PushQueue push)
    {
        // The task may have changed or ended since the job was planned, so the bot gets the march
        // type that fits now.
        if (buildings.Find(long.Parse(job.Target)) is not { } building || TaskAt(building) is not var (march, _)) return;
        int alliance = building.Site!.AllianceId;
        MarchRow[] others = [.. armies.All(building)];
        bool isFull = march == Shr.MarchType.MarchType_FARM && others.Length >= MOST_GATHERERS;
        // The limit applies to gathering only, and armies of players count towards it too: with 4
        // armies at the building, no further bot comes to gather.
        if (!isFull && bots.Free(alliance, building) is { } bot)
        {
            var troops = muster.MarchOf(bot, SHARE_OF_ARMY);
            // A bot whose troops do not all fit stays at home; its army is not cut down to the
            // remaining room.
            if (troops.Sum(troop => (long)troop.Ready) <= work.RoomFor(bot.Id, building, others)) bots.SetOut(bot, building, march, troops);
        }
        // Runs even if no bot was sent, so that a full building or a lack of free bots only delays
        // the next attempt.
        foreach (var member in alliances.MembersOf(alliance).Where(member => !alliances.IsBot(member.Owner))) Follow(member.Owner, push);
    }

    /// <summary>
    /// Only the first action open to the owning alliance counts. If that one has no task, the
    /// result is null, even if a later one would have.
    /// </summary>
    static (Shr.MarchType March, int Pause)? TaskAt(MapThingRow building) =>
        BuildingActions.For(building, building.Site!.AllianceId) is [var action, ..] && s_tasks.TryGetValue(action, out var task) ? task : null;
}
