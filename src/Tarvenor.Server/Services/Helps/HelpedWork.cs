/*
 * Gives help requests a common view of building tasks and healing: whether a task runs, when it
 * started and ends, and how to shorten it. The start time ties a request to its task.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.HelpRequestType;

namespace Tarvenor.Server.Services.Helps;

/// <summary>The tasks for which players can request help: buildings and healing.</summary>
sealed class HelpedWork(BuildingBook buildings, BuildingSite site, TroopBook troops, Hospital hospital)
{
    /// <summary>Returns start and end of the running task, or null.</summary>
    public (long StartedAt, long DoneAt)? Running(long player, Shr.HelpRequestType type, long building)
    {
        // Healing counts as one task for the player, with the times of the first order found.
        if (type == HelpRequestType_HealingTask)
            return troops.Of(player).Select(troop => troop.Healing).FirstOrDefault(order => order != null) is { } order
                ? (order.StartedAt, order.DoneAt) : null;
        // A DoneAt of 0 means that no work is running; an unknown building also gives null.
        return Building(player, building) is { DoneAt: > 0 } site ? (site.StartedAt, site.DoneAt) : null;
    }

    /// <summary>
    /// If a request noted start 100 and the building now has a task begun at 250, the result is
    /// false.
    /// </summary>
    public bool IsRunning(HelpRow help) => Running(help.Owner, help.Type, help.Building)?.StartedAt == help.WorkStartedAt;

    /// <summary>
    /// For a building task the building must still exist, because its slot is the target.
    /// </summary>
    public void Shorten(HelpRow help, PushQueue push)
    {
        if (help.Type == HelpRequestType_HealingTask) hospital.Hurry(help.Owner, "", help.SecondsPerHelp, push);
        else site.Hurry(help.Owner, $"{Building(help.Owner, help.Building)!.Slot}", help.SecondsPerHelp, push);
    }

    public BuildingRow? Building(long player, long id) => buildings.Of(player).FirstOrDefault(building => building.Id == id);
}
