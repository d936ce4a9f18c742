/*
 * Lets developers force alliance buildings into states that otherwise take marches and time. Each
 * command looks up its building, refuses states that do not fit, and leaves the consequences to
 * the classes that also serve normal play. Invasions begin and end through Occupation, and
 * demolition goes through BuildingRemoval. Where points are written directly,
 * BuildingProgress.Settle comes first and Recount or Change last, so that the running work is
 * closed and then counted from the new values.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Developer;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.AllianceBuildingState;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Developer commands for alliance buildings, including those of other alliances.</summary>
[DeveloperCommands]
sealed class BuildingCommands(
    AllianceBuildingBook buildings, BuildingProgress progress, BuildingRemoval removal, Occupation occupation, BuildingNews news, BuildingRaids raids,
    AllianceGate gate)
{
    /// <summary>For the damaged state, sets the points to half.</summary>
    [Method("alliance_building/set_state")]
    Answer SetState(long player, Req.GenericMessage request, PushQueue push)
    {
        if (!Enum.TryParse<Shr.AllianceBuildingState>(request.Text("state"), out var state) || state == AllianceBuildingState_INVALID) throw Refusal.BadText();
        var building = Building(request);
        // An invasion needs an invader, so the player's alliance takes that part. TakeOver reads
        // the building from the same request.
        if (state == AllianceBuildingState_INVADED) return TakeOver(player, request, push);
        if (state == AllianceBuildingState_DEMOLISHED)
        {
            removal.Demolish(building, player, push);
            return Answer.Ack;
        }
        // Invaders leave before the state is written, because Occupation.End changes the building
        // as well and would otherwise come too late.
        if (building.Site!.HasInvaders) occupation.End(building, push);
        var (site, level) = (progress.Settle(building), buildings.LevelOf(building));
        (site.State, site.IsConstructed) = (state, state != AllianceBuildingState_CONSTRUCTING);
        // With 1000 construction points, a new site starts at 0, a damaged building at 500, and
        // all other states at 1000.
        site.Points = state switch
        {
            AllianceBuildingState_CONSTRUCTING => 0,
            AllianceBuildingState_REPAIRING => level.constructionPoints / 2,
            _ => level.constructionPoints,
        };
        // Only an active building has a stock, and it starts full.
        site.Stock = state == AllianceBuildingState_ACTIVE ? level.resourcesTotal : 0;
        news.RefreshBonuses(building);
        progress.Recount(building, push);
        return Answer.Ack;
    }

    /// <summary>Sets the remaining points to construct, repair or tear down. 0 finishes the work at once.</summary>
    [Method("alliance_building/set_progress_amount_left")]
    Answer SetAmountLeft(Req.GenericMessage request, PushQueue push)
    {
        var building = Building(request);
        if (building.Site!.State is not (AllianceBuildingState_CONSTRUCTING or AllianceBuildingState_REPAIRING or AllianceBuildingState_INVADED))
            throw Refusal.WrongState();
        // The limit keeps the points below from becoming negative, as no more can be left than the
        // level needs in all.
        long all = buildings.LevelOf(building).constructionPoints, left = request.Number("amountLeft", most: all);
        var site = progress.Settle(building);
        // Points rise while members build or repair and fall while invaders tear down. With 1000
        // points in all and 200 left, the site gets 800 in the first case and 200 in the second.
        site.Points = site.HasInvaders ? left : all - left;
        if (left == 0) progress.Change(building, push);
        else progress.Recount(building, push);
        return Answer.Ack;
    }

    /// <summary>Gives the building to the player's alliance without a fight.</summary>
    [Method("alliance_building/take_over")]
    Answer TakeOver(long player, Req.GenericMessage request, PushQueue push)
    {
        var (building, alliance) = (Building(request), gate.Own(player));
        // Unfinished buildings cannot be taken, and neither can those that the player's alliance
        // holds already.
        if (!building.Site!.IsConstructed || building.Site.HolderId == alliance.Id) throw Refusal.WrongState();
        if (building.Site.AllianceId == alliance.Id) occupation.End(building, push);
        else occupation.Begin(building, alliance.Id, player, push);
        return Answer.Ack;
    }

    /// <summary>
    /// Ends an invasion without a fight, so that the owning alliance holds the building again. It
    /// is refused if there are no invaders.
    /// </summary>
    [Method("alliance_building/give_back")]
    Answer GiveBack(Req.GenericMessage request, PushQueue push)
    {
        var building = Building(request);
        if (!building.Site!.HasInvaders) throw Refusal.WrongState();
        occupation.End(building, push);
        return Answer.Ack;
    }

    /// <summary>Sends bots to attack a building that the player's alliance holds. They arrive after the given number of seconds.</summary>
    [Method("alliance_building/attack")]
    Answer Attack(long player, Req.GenericMessage request)
    {
        int alliance = gate.Own(player).Id;
        // The request names no building: the first finished one that the alliance holds is the
        // target.
        var building = buildings.All.FirstOrDefault(building => building.Site is { IsConstructed: true } site && site.HolderId == alliance)
            ?? throw Refusal.UnknownId();
        return raids.SetOut(building, (int)request.Number("seconds", least: 1, most: DAY)) != null ? Answer.Ack : throw Refusal.WrongState();
    }

    MapThingRow Building(Req.GenericMessage request) => buildings.Get(request.Number("buildingId", most: long.MaxValue));
}
