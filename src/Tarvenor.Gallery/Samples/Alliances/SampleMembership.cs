/*
 * Generates the people, details and gifts of an alliance and makes the player a part of it. `Join`
 * is the entry: it changes the player first and then fills the alliance, help and gift models from
 * that. `Members`, `Detail` and `Person` also serve the offline doubles, which call them again for
 * later requests. Their people come from fixed lists and formulas, so the same ids, names and
 * places return each time.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Players;
using static Tarvenor.Proto.Response.AllianceGiftStatus;
using static Tarvenor.Proto.Shared.AllianceRank;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>Makes the sample player a member of an alliance, with fellow members, gifts and requests to join.</summary>
static class SampleMembership
{
    public const int ALLIANCE_ID = 3;
    const int ALLIANCE_LEVEL = 4;

    /// <summary>
    /// `Person` counts from 1 and reads index `number - 1`, so 1 is Amunet with id 101 and 11 is
    /// Tiaa with id 111. Numbers outside 1 to 11 fail. Other samples refer to these people by
    /// position or id, so append new names and don't reorder them.
    /// </summary>
    static readonly string[] s_names =
        ["Amunet", "Bek", "Djoser", "Hapu", "Ipi", "Kawit", "Meryt", "Nebet", "Paser", "Senbi", "Tiaa"];
    /// <summary>
    /// From high to low, handed out by `Members` in blocks of three.
    /// </summary>
    static readonly Shr.AllianceRank[] s_ranks = [AllianceRank_COUNCIL, AllianceRank_RANK_3, AllianceRank_RANK_2, AllianceRank_RANK_1];

    /// <param name="leads">As the leader, else as a member of the lowest rank.</param>
    public static void Join(Injection.Binder binder, bool leads) =>
        Join(binder, ALLIANCE_ID, leads ? AllianceRank_LEADER : AllianceRank_RANK_1);

    public static void Join(Injection.Binder binder, int allianceId, Shr.AllianceRank rank)
    {
        var model = binder.Get<AlliancesDataModel>();
        long now = binder.Get<ServerTimeModel>().CurrentTime;
        // The list of alliances must be in the model by now; an id that isn't found there falls
        // back to the first sample alliance.
        var alliance = model.GetAllianceInfoById(allianceId) ?? SampleAlliances.All()[0];
        var player = binder.Get<PlayerModel>().PlayerInfo!;
        // The player gets alliance and rank before the calls below, because `Members` reads both
        // from the player.
        player.alliance = alliance.Copy();
        player.allianceRank = rank;

        model.SetMembershipStatus(new() { playerId = player.id, allianceId = allianceId, rank = rank });
        // Names the same leader as `Members` does: the player, or else the first sample person.
        model.UpdateDetail(Detail(alliance, leader: rank == AllianceRank_LEADER ? player : Person(1, alliance)));
        // Old members are dropped first, so that those of an earlier join don't remain beside the
        // new ones.
        model.ResetMembers();
        model.AddMembers(Members(player, now), offset: 0);
        model.UpdateDivinePowerDonationLeaderBoardReward(new() { rank = 2, generatedProgress = 7_350, validUntil = now + 80_000 });
        SampleHelp.FillRequests(binder, Members(player, now));
        model.UpdateInviteRequests(new()
        {
            requests =
            [
                new() { id = 71, allianceId = allianceId, player = new() { id = 171, name = "Reonet", avatar = 2, power = 64_900, palaceLevel = 9 } },
                new() { id = 72, allianceId = allianceId,
                    player = new() { id = 172, name = "Unas", avatar = 5, power = 12_350, palaceLevel = 6, vipLevel = 2 } },
            ],
        });
        binder.Get<AllianceGiftsDataModel>().UpdateGifts(Gifts(now), dispatchAddedEvents: false);
    }

    /// <summary>
    /// A given leader is reduced to id and name. Without one, the first sample person is the owner,
    /// complete with power and levels.
    /// </summary>
    public static Resp.AllianceDetail Detail(Shr.AllianceInfo alliance, Shr.PlayerInfo? leader = null) => new()
    {
        alliance = alliance.Copy(),
        owner = leader is { id: var id, name: var name } ? new() { id = id, name = name } : Person(1, alliance),
        description = "We farm, we share, and we answer every call for help.",
        internalDescription = "Rally tonight. Bring shields.",
        level = ALLIANCE_LEVEL,
        experience = 1_500,
    };

    public static List<Resp.AllianceMember> Members(Shr.PlayerInfo player, long now)
    {
        var rank = player.allianceRank;
        var alliance = player.alliance ?? SampleAlliances.All()[0];
        // A new object with its own copy of the alliance, so the member list doesn't hold the live
        // player. Fields not named here, such as the VIP level, are not carried over.
        var own = Member(new() { id = player.id, name = player.name, avatar = player.avatar, power = player.power, alliance = alliance.Copy() }, rank, now, 0);
        bool leads = rank == AllianceRank_LEADER;
        // The player comes first, which the help requests and the donor ranking rely on. Then come
        // the named people: indexes 0 to 2 are council, 3 to 5 rank 3, 6 to 8 rank 2, and the rest
        // rank 1, where `Min` also catches names added later. If the player doesn't lead, index 0
        // does. Absence grows with the square: 0 for the first, 15_300 for index 3, 170_000 for
        // index 10.
        return
        [
            own,
            .. s_names.Select((_, i) => Member(
                Person(i + 1, alliance), i == 0 && !leads ? AllianceRank_LEADER : s_ranks[Math.Min(i / 3, s_ranks.Length - 1)], now - 1_700 * i * i, i + 1)),
        ];
    }

    /// <summary>
    /// `place` keeps the members apart on the map: 0 gives (100, 90) and city 500, 4 gives (112,
    /// 98) and city 504.
    /// </summary>
    static Resp.AllianceMember Member(Shr.PlayerInfo player, Shr.AllianceRank rank, long lastActiveAt, int place) => new()
    {
        member = player,
        rank = rank,
        lastActiveAt = lastActiveAt,
        coordinates = new() { x = 100 + 3 * place, y = 90 + 2 * place },
        cityId = 500 + place,
    };

    /// <param name="number">From 1 on.</param>
    public static Shr.PlayerInfo Person(int number, Shr.AllianceInfo alliance) => new()
    {
        id = 100 + number,
        name = s_names[number - 1],
        avatar = number % 6,
        power = 900_000 / number,
        palaceLevel = 20 - number,
        vipLevel = number % 4,
        alliance = alliance.Copy(),
    };

    /// <summary>
    /// Status and expiry are set independently, so they have to be kept in agreement: the open
    /// gifts end after `now`, the expired one before it. Its reward repeats the gift's id 3.
    /// </summary>
    static List<Resp.AllianceGift> Gifts(long now) =>
    [
        new() { id = 1, status = AllianceGiftStatus_OPEN, giftType = "ALLIANCEGIFT_KILLREWARD_MONSTER_ASSASSIN_FELINE_1", expiresAt = now + 5_400 },
        new() { id = 2, status = AllianceGiftStatus_OPEN, giftType = "ALLIANCEGIFT_KILLREWARD_MONSTER_ASSASSIN_CROCODILE_3", expiresAt = now + 80_000 },
        new()
        {
            id = 3,
            status = AllianceGiftStatus_EXPIRED,
            giftType = "ALLIANCEGIFT_KILLREWARD_MONSTER_ASSASSIN_FELINE_1",
            expiresAt = now - 600,
            reward = new() { giftId = 3, reward = new() { category = "RESOURCE", type = "BRICK", amount = 1_000 } },
        },
    ];
}
