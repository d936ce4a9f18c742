using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Notifies players of marches towards them, and of reinforcements in their city.
/// The watchtower's level determines the details about enemies.</summary>
sealed class IncomingMarches(
    World world, MarchBook marches, MarchForces forces, GuardianMessages people, BuildingBook buildings, MapBook map, Landlords landlords,
    StaticDataBook definitions)
    : IPlayerPart, IWorldFollowUp
{
    static readonly HashSet<Shr.MarchType> s_friendly = [MarchType_TRADE, MarchType_REINFORCEMENT, MarchType_RALLY_SUPPORT];

    /// <summary>The last reports that were sent, by march and player, with the number of details that the watchtower knew then.
    /// They are also part of the state that is loaded at a login.</summary>
    readonly Dictionary<(long March, long Player), (Shr.IncomingReport Report, int Sights)> _told = [];

    public void Tell(long player, Resp.DynamicStartupData state) =>
        state.incomingReports = [.. marches.All.Where(march => VictimsOf(march).Contains(player)).Select(march => Message(march, player))];

    /// <summary>Runs after every step with any changes, because a city can also move out of a march's way.</summary>
    public void Follow(PushQueue push)
    {
        var incoming = marches.All.SelectMany(march => VictimsOf(march).Select(player => (March: march, Player: player)))
            .ToDictionary(pair => (pair.March.Id, pair.Player), pair => pair.March);
        foreach (var (key, told) in _told.Where(told => !incoming.ContainsKey(told.Key)).ToArray())
        {
            push.Delete(key.Player, told.Report);
            _told.Remove(key);
        }
        foreach (var (key, march) in incoming)
        {
            int sights = Sights(key.Player).Length;
            if (_told.TryGetValue(key, out var told) && told.Sights == sights && IsUpToDate(told.Report, march)) continue;
            _told[key] = (Message(march, key.Player), sights);
            push.Save(key.Player, _told[key].Report);
        }
    }

    /// <summary>Returns the players to notify: the owner of the target, or all members of the alliance that holds it.</summary>
    IEnumerable<long> VictimsOf(MarchRow march)
    {
        if (march.Stage != MarchStage.OnTheWay && march is not { Stage: MarchStage.AtTarget, Type: MarchType_REINFORCEMENT }) return [];
        if (Landlords.IsAgainstAlliance(march)) return landlords.ThreatenedBy(march);
        return march.TargetPlayer != march.Owner && world.Table<PlayerRow>().Get(march.TargetPlayer) != null && FindsTarget(march) ? [march.TargetPlayer] : [];
    }

    /// <summary>Returns false once the player has moved his city, or his troops have left the farming ground.</summary>
    bool FindsTarget(MarchRow march) => march.TargetType == Shr.TargetType.TargetType_FARMINGGROUND
        ? marches.OccupierOf(march.TargetId)?.Owner == march.TargetPlayer
        : map.TileOf(march.TargetId) == march.Target;

    /// <summary>Returns -1 for reinforcements that have arrived.</summary>
    static long ArrivalOf(MarchRow march) => march.Stage == MarchStage.AtTarget ? -1 : march.ArrivalAt;

    /// <summary>The troops of reinforcements change when they defend the city.</summary>
    static bool IsUpToDate(Shr.IncomingReport told, MarchRow march) => told.arrivalAt == ArrivalOf(march)
        && (march.Stage == MarchStage.OnTheWay || told.totalAmount == march.Troops.Sum(troop => troop.Ready));

    Shr.IncomingReport Message(MarchRow march, long player)
    {
        bool isFriend = s_friendly.Contains(march.Type);
        string[] sights = Sights(player);
        bool knowsSize = Knows("spy_size"), knowsOrigin = Knows("spy_origin"), knowsTroops = Knows("spy_troops"), knowsGuardian = Knows("spy_guardian");
        // A rally consists of several players' armies, of which only the first one has a guardian.
        var leader = forces.Of(march).Guardian;
        List<Shr.TroopInfo> army =
        [
            .. forces.PartyOf(march).SelectMany(each => forces.Of(each).Troops).GroupBy(
                troops => troops.Id, (id, all) => new Shr.TroopInfo { troopId = id, amount = all.Sum(troops => troops.Amount) }),
        ];
        return new()
        {
            id = march.Id,
            marchType = march.Type,
            startedAt = march.StartAt,
            arrivalAt = ArrivalOf(march),
            targetType = march.TargetType,
            coordinates = march.Target.ToMessage(),
            directlyTargeted = !Landlords.IsAgainstAlliance(march),
            allianceBuildingType = landlords.BuildingOf(march),
            playerInfo = knowsOrigin ? people.Info(march.Owner) : new(),
            totalAmount = knowsSize ? army.Sum(troops => (long)troops.amount) : 0,
            troops = knowsTroops ? army : [],
            guardians = knowsGuardian && leader is { } guardian
                ? [new() { name = guardian.Key, level = guardian.Level, evolution = guardian.Evolution, owner = people.Info(march.Owner) }]
                : [],
            loot = isFriend ? [.. march.Loot.Select(loot => loot.ToReward())] : [],
            metadata = new()
            {
                showPurpose = true,
                showTime = Knows("spy_time"),
                showTroops = knowsSize,
                showOriginPlayer = knowsOrigin,
                showOriginAlliance = knowsOrigin,
                showGuardians = knowsGuardian,
            },
        };

        bool Knows(string sight) => isFriend || sights.Contains(sight);
    }

    /// <summary>Returns the details that the description of the watchtower's level promises.</summary>
    string[] Sights(long player) => buildings.Highest(player, Shr.BuildingType.BuildingType_WATCH_TOWER) is var level and > 0
        ? definitions.Building(Shr.BuildingType.BuildingType_WATCH_TOWER, level)!.additional!.additionalValue.Split(';') : [];
}
