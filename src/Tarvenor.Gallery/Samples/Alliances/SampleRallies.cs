/*
 * Fills RallyModel with rallies in different situations, so that previews can show them without a
 * server. Call reads the server clock and the player, builds the rallies through Rally and
 * Participant, and passes them to the model. Detail then derives a target and costs from each
 * finished rally for UpdateDetails. All times are offsets from one reading of the clock, so the
 * rallies agree with each other. PlayerInfo and its alliance must be set before Call.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Players;
using Tarvenor.Model.Rallies;
using static Tarvenor.Proto.Shared.TargetType;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>Rallies of the sample player's alliance. Previews ask for them after `SampleMembership.Join`.</summary>
static class SampleRallies
{
    /// <summary>Called by an ally and joined by the player; called by the player; on its way to a city; to win back a building; called by enemies;
    /// and against the throne.</summary>
    public const long JOINED = 801, OWN = 802, MARCHING = 803, BUILDING = 804, HOSTILE = 805, THRONE = 806;

    const int CAPACITY = 2_400;

    public static void Call(Binder binder)
    {
        long now = binder.Get<ServerTimeModel>().CurrentTime;
        var player = binder.Get<PlayerModel>().PlayerInfo!;
        var alliance = player.alliance!;
        var model = binder.Get<RallyModel>();
        // The two offsets are the start and the departure. A departure in the past puts the army
        // on its way: MARCHING left 90 seconds ago and marches for 240, so it arrives 150 seconds
        // from now.
        Resp.RallyInfo[] rallies =
        [
            Rally(JOINED, TargetType_DUNGEON, now - 200, now + 700, Ally(0), player, Ally(1), Ally(2)),
            Rally(OWN, TargetType_DUNGEON, now - 60, now + 240, player, Ally(3), Ally(4)),
            Rally(MARCHING, TargetType_CITY, now - 900, now - 90, Ally(5), Ally(6)),
            Rally(THRONE, TargetType_THRONE_WARS_LOCATION, now - 30, now + 270, Ally(9), Ally(10)),
            Rally(BUILDING, TargetType_ALLIANCE_BUILDING, now - 30, now + 870, Ally(7), Ally(8)),
            Rally(HOSTILE, TargetType_ALLIANCE_BUILDING, now - 700, now - 100,
                new() { id = 300, name = "Khasekhem", avatar = 4, palaceLevel = 14, alliance = new() { id = 9, name = "Ash-Serpents", tag = "ASH" } }),
        ];
        // Index 1 is OWN, and its participant 1 is Ally(4), because the leader is not among the
        // participants. This ally is still 95 seconds away, while the others keep the -1 from
        // Participant. Reordering the array would move the change to another rally.
        rallies[1].participants[1].marchArrivalAt = now + 95;
        model.Initialize(rallies.Length, [.. rallies]);
        model.UpdateDetails([.. rallies.Select(rally => Detail(rally, alliance))]);

        Shr.PlayerInfo Ally(int place) => SampleMembership.Person(place + 1, alliance);
    }

    /// <summary>
    /// Rally 801 and player 7 give 8017. The rally's own marchId is 10 * id, here 8010, which is
    /// what a player id of 0 would give.
    /// </summary>
    public static long MarchOf(long rally, long player) => 10 * rally + player;

    /// <summary>
    /// The leader goes into initiator and heads participantPlayerIds, but is left out of
    /// participants. The others bring 240, 200, 160 and so on, down to zero for a seventh.
    /// currentTroopCapacity repeats that formula, so change both together: three others make 620 +
    /// 600 = 1,220. Buildings get target id 70, the buildingId in Detail; other targets get 60 +
    /// id, such as 861 for rally 801.
    /// </summary>
    static Resp.RallyInfo Rally(long id, Shr.TargetType type, long started, long departs, Shr.PlayerInfo leader, params Shr.PlayerInfo[] others) => new()
    {
        id = id,
        targetType = type,
        targetId = type == TargetType_ALLIANCE_BUILDING ? 70 : 60 + id,
        startedAt = started,
        expiresAt = departs,
        marchStartedAt = departs,
        marchArrivalAt = departs + 240,
        marchId = 10 * id,
        initiator = Participant(leader, id, TroopId_TROOP_T2_DAMAGER, 620),
        participants = [.. others.Select((player, index) => Participant(player, id, TroopId_TROOP_T1_RANGED + index, 240 - 40 * index))],
        participantPlayerIds = [.. others.Prepend(leader).Select(player => player.id)],
        currentTroopCapacity = 620 + others.Select((_, index) => 240 - 40 * index).Sum(),
        maxTroopCapacity = CAPACITY,
        initiatorCoordinates = new() { x = 104, y = 93 },
        targetCoordinates = new() { x = 121, y = 88 },
    };

    /// <summary>
    /// Makes a new player record with a copied alliance, so that a rally does not hold the record
    /// of PlayerModel, whose player appears in two rallies.
    /// </summary>
    static Resp.RallyParticipant Participant(Shr.PlayerInfo player, long rally, Shr.TroopId troop, int amount) => new()
    {
        playerInfo = new() { id = player.id, name = player.name, avatar = player.avatar, alliance = player.alliance?.Copy() },
        army = new() { troops = [new() { troopId = troop, amount = amount }] },
        marchArrivalAt = -1,
        marchId = MarchOf(rally, player.id),
    };

    /// <summary>
    /// The target type decides which info is filled, and the others stay null; a throne has none
    /// and only shows its coordinates. Reads targetCoordinates, which Rally sets, and the building
    /// repeats the same 121, 88.
    /// </summary>
    static Resp.RallyDetail Detail(Resp.RallyInfo rally, Shr.AllianceInfo alliance) => new()
    {
        id = rally.id,
        target = new()
        {
            type = rally.targetType,
            coordinates = new() { x = rally.targetCoordinates!.x, y = rally.targetCoordinates.y },
            dungeonApostateInfo = rally.targetType != TargetType_DUNGEON ? null : new()
            {
                id = 501,
                level = 4,
                armyName = "APOSTATE_GENERAL",
                armyIcon = "apostate_5",
                army = new() { troops = [new() { troopId = TroopId_TROOP_T2_DAMAGER, amount = 900 },
                    new() { troopId = TroopId_TROOP_T2_RANGED, amount = 450 }] },
            },
            playerInfo = rally.targetType != TargetType_CITY ? null
                : new() { id = 301, name = "Sobekhotep", avatar = 3, palaceLevel = 12, alliance = new() { id = 9, name = "Ash-Serpents", tag = "ASH" } },
            allianceBuildingInfo = rally.targetType != TargetType_ALLIANCE_BUILDING ? null : new()
            {
                buildingId = 70,
                type = Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE,
                level = 3,
                state = Shr.AllianceBuildingState.AllianceBuildingState_INVADED,
                alliance = alliance.Copy(),
                coordinates = [new() { x = 121, y = 88 }],
            },
        },
        costs = rally.targetType == TargetType_DUNGEON ? [new() { resourceName = Shr.ResourceName.ResourceName_STAMINA, amount = 14 }] : [],
    };
}
