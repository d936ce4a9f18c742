using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.HelpRequestType;

namespace Tarvenor.Server.Services.Helps;

/// The work for which players can ask for help: on a building, and the healing of troops.
sealed class HelpedWork(BuildingBook buildings, BuildingSite site, TroopBook troops, Hospital hospital)
{
    /// Begin and end of what runs now; null if nothing does.
    public (long StartedAt, long DoneAt)? Running(long player, Shr.HelpRequestType type, long building)
    {
        if (type == HelpRequestType_HealingTask)
            return troops.Of(player).Select(troop => troop.Healing).FirstOrDefault(order => order != null) is { } order
                ? (order.StartedAt, order.DoneAt) : null;
        return Building(player, building) is { DoneAt: > 0 } site ? (site.StartedAt, site.DoneAt) : null;
    }

    public bool IsRunning(HelpRow help) => Running(help.Owner, help.Type, help.Building)?.StartedAt == help.WorkStartedAt;

    public void Shorten(HelpRow help, PushQueue push)
    {
        if (help.Type == HelpRequestType_HealingTask) hospital.Hurry(help.Owner, "", help.SecondsPerHelp, push);
        else site.Hurry(help.Owner, $"{Building(help.Owner, help.Building)!.Slot}", help.SecondsPerHelp, push);
    }

    public BuildingRow? Building(long player, long id) => buildings.Of(player).FirstOrDefault(building => building.Id == id);
}
