/*
 * Builds the messages about rallies from the rally row, the leader's march and the supporters'
 * marches. Info describes the course and the armies, Detail the target and the costs. Both read
 * the target from the leader's march, because the rally row does not hold it.
 */
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Converts rallies to messages.</summary>
sealed class RallyMessages(RallyBook rallies, MarchMessages marches, GuardianMessages people, MapBook map, AllianceBuildingMessages buildings)
{
    /// <param name="isAlly">The armies are only included for the leader's allies.</param>
    public Resp.RallyInfo Info(RallyRow rally, bool isAlly)
    {
        var leader = rallies.LeaderOf(rally);
        // Chooses the source of the arrival time. A rally that departs at 1000 with a travel time
        // of 120 shows 1120 while waiting; afterwards the leader's actual ArrivalAt counts.
        bool isWaiting = leader.Stage == MarchStage.Gathering;
        // Listed once, since both the participants and their player ids are built from it. The
        // leader is put first only in the ids, as he is sent separately as the initiator.
        var supporters = rallies.SupportersOf(rally).ToList();
        return new()
        {
            id = rally.Id,
            startedAt = rally.StartedAt,
            expiresAt = rally.DepartsAt,
            // Before the departure these times are estimates, from which clients derive the rally's state until the next message.
            marchStartedAt = rally.DepartsAt,
            marchArrivalAt = isWaiting ? rally.DepartsAt + leader.TravelSeconds : leader.ArrivalAt,
            marchId = leader.Id,
            targetId = leader.TargetId,
            targetChildId = leader.TargetChildId,
            targetType = leader.TargetType,
            targetCoordinates = leader.Target.ToMessage(),
            initiator = Participant(leader, isAlly),
            initiatorCoordinates = leader.Origin.ToMessage(),
            participants = [.. supporters.Select(supporter => Participant(supporter, isAlly))],
            participantPlayerIds = [.. supporters.Prepend(leader).Select(march => (int)march.Owner)],
            currentTroopCapacity = rallies.TroopsIn(rally),
            maxTroopCapacity = rally.Capacity,
        };
    }

    public Resp.RallyDetail Detail(RallyRow rally, long viewer)
    {
        var leader = rallies.LeaderOf(rally);
        // Null if the target is no longer on the map; the building's details are then left out.
        var thing = map.Find(leader.TargetId);
        return new()
        {
            id = rally.Id,
            target = new()
            {
                type = leader.TargetType,
                coordinates = leader.Target.ToMessage(),
                dungeonApostateInfo = ApostateOf(leader),
                playerInfo = leader.TargetType == TargetType_CITY ? people.Info(leader.TargetPlayer) : null,
                allianceBuildingInfo = thing is { Kind: MapThingKind.AllianceBuilding } ? buildings.Info(thing, viewer) : null,
            },
            costs = CostsOf(rally),
        };
    }

    /// <summary>Returns the costs for each participant.</summary>
    public List<Shr.Cost> CostsOf(RallyRow rally) => CostsOf(rallies.LeaderOf(rally));
    /// <summary>
    /// Takes the march rather than the rally, so that RallyCourse.Call can work out the stamina
    /// before the rally's row exists. Without an apostate the list is empty, and the stamina to
    /// refund is thus 0.
    /// </summary>
    public List<Shr.Cost> CostsOf(MarchRow leader) => ApostateOf(leader)?.costs ?? [];

    Shr.DungeonApostateInfo? ApostateOf(MarchRow leader) => DungeonRules.FindApostate(map.Find(leader.TargetId), leader.TargetChildId);

    /// <summary>
    /// Allies see each army as its owner does, others as viewer 0. The arrival time is only given
    /// for a support march on its way; a leader travelling to the target gets -1, as his errand is
    /// a different one.
    /// </summary>
    Resp.RallyParticipant Participant(MarchRow march, bool isAlly) => new()
    {
        playerInfo = people.Info(march.Owner),
        army = marches.Army(march, viewer: isAlly ? march.Owner : 0),
        marchStartedAt = march.StartAt,
        marchArrivalAt = march.Stage == MarchStage.OnTheWay && march.Errand == Shr.MarchType.MarchType_RALLY_SUPPORT ? march.ArrivalAt : -1,
        marchId = march.Id,
    };
}
