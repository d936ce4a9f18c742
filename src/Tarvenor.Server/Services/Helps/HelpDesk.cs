/*
 * Turns a player's wish for help with a building or with healing into a stored request. Both ways
 * lead to Ask, which insists on a running task without an earlier request, then sets the time per
 * help and the number of helps. Both numbers are fixed at that moment, so later changes to
 * modifiers or to the timer do not alter an open request.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Modifiers;
using static Tarvenor.Proto.Shared.HelpRequestType;

namespace Tarvenor.Server.Services.Helps;

/// <summary>Creates the players' help requests for their own tasks.</summary>
sealed class HelpDesk(World world, HelpBook helps, HelpedWork work, HelpfulBots bots, AllianceGate gate, BuildingBook buildings, ModifierBook modifiers)
{
    /// <summary>In seconds. Each help saves at least this much, and one hundredth of longer tasks.</summary>
    const int LEAST_HELP = 60;

    public void AskForBuilding(long player, int slot, PushQueue push) =>
        Ask(player, HelpRequestType_BuildingTask, (buildings.At(player, slot) ?? throw Refusal.UnknownId()).Id, push);

    /// <summary>Clients find a building's request by its slot.</summary>
    public void Move(BuildingRow building, PushQueue push)
    {
        // The request itself is unchanged; it is sent again because its message contains the
        // building.
        foreach (var help in helps.Of(building.Owner).Where(help => help.Building == building.Id)) push.Save(building.Owner, helps.Message(help));
    }

    public void AskForHealing(long player, PushQueue push) => Ask(player, HelpRequestType_HealingTask, building: 0, push);

    void Ask(long player, Shr.HelpRequestType type, long building, PushQueue push)
    {
        gate.Own(player);
        var (startedAt, doneAt) = work.Running(player, type, building) ?? throw Refusal.WrongState();
        // Healing has building 0, so a player can have one healing request, but one for each
        // building under work.
        if (helps.Of(player).Any(help => (help.Type, help.Building) == (type, building))) throw Refusal.WrongState();
        // At pace 1, a task of 36000 seconds gives 360 per help, and one of 3000 gives 60 instead
        // of 30. Pace 2 lowers the minimum to 30.
        var help = helps.Add(player, new()
        {
            Type = type,
            Building = building,
            WorkStartedAt = startedAt,
            SecondsPerHelp = Math.Max(LEAST_HELP / world.Pace, (doneAt - startedAt) / 100),
            Remaining = MostHelps(player),
        }, push);
        // Comes after Add, because the planned job finds the request by its key.
        bots.Answer(help);
    }

    /// <summary>Returns at least 1, for cities without an embassy.</summary>
    int MostHelps(long player)
    {
        // Takes the largest amount among the buildings, not their sum; buildings that support
        // something else count as 0.
        int supported = buildings.Of(player).Select(buildings.Definition)
            .Max(level => level?.supported is { supportedType: Shr.SupportedType.SupportedType_HELPS } helps ? helps.amount : 0);
        return (int)Math.Max(1, modifiers.Sum(player, Shr.ModifierTarget.ModifierTarget_ALLIANCE_HELP_MAX).OfWhole(supported));
    }
}
