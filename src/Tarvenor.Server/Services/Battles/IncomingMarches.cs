using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Services.Battles;

/// Warns players of marches that come to them. How much they learn about enemies depends on their watchtower.
// STAND-IN(alliances): nobody is warned of marches against the buildings of an alliance.
sealed class IncomingMarches(
    World world, MarchBook marches, MarchForces forces, GuardianMessages people, BuildingBook buildings, StaticDataBook definitions)
    : IPlayerPart, IWorldFollowUp
{
    static readonly HashSet<Shr.MarchType> s_friendly = [MarchType_TRADE, MarchType_REINFORCEMENT, MarchType_RALLY_SUPPORT];

    /// What players have been told, by the ids of the marches. Whoever logs in later gets it with the player's state.
    readonly Dictionary<long, (long Player, Shr.IncomingReport Report)> _told = [];

    public void Tell(long player, Resp.DynamicStartupData state) =>
        state.incomingReports = [.. marches.All.Where(march => march.TargetPlayer == player && IsIncoming(march)).Select(Message)];

    /// Every change of a march passes here, whatever has caused it.
    public void Follow(PushQueue push)
    {
        var incoming = marches.All.Where(IsIncoming).ToDictionary(march => march.Id);
        foreach (var (id, (player, report)) in _told.Where(told => !incoming.ContainsKey(told.Key)).ToArray())
        {
            push.Delete(player, report);
            _told.Remove(id);
        }
        foreach (var (id, march) in incoming)
        {
            if (_told.TryGetValue(id, out var told) && told.Report.arrivalAt == march.ArrivalAt) continue;
            var report = Message(march);
            push.Save(march.TargetPlayer, report);
            _told[id] = (march.TargetPlayer, report);
        }
    }

    bool IsIncoming(MarchRow march) =>
        march.Stage == MarchStage.OnTheWay && march.TargetPlayer != march.Owner && world.Table<PlayerRow>().Get(march.TargetPlayer) != null;

    Shr.IncomingReport Message(MarchRow march)
    {
        bool isFriend = s_friendly.Contains(march.Type);
        string[] sights = Sights(march.TargetPlayer);
        bool knowsSize = Knows("spy_size"), knowsOrigin = Knows("spy_origin"), knowsTroops = Knows("spy_troops"), knowsGuardian = Knows("spy_guardian");
        var force = forces.Of(march);
        return new()
        {
            id = march.Id,
            marchType = march.Type,
            startedAt = march.StartAt,
            arrivalAt = march.ArrivalAt,
            targetType = march.TargetType,
            coordinates = march.Target.ToMessage(),
            directlyTargeted = true,
            playerInfo = knowsOrigin ? people.Info(march.Owner) : new(),
            totalAmount = knowsSize ? force.Troops.Sum(troops => (long)troops.Amount) : 0,
            troops = knowsTroops ? [.. force.Troops.Select(troops => new Shr.TroopInfo { troopId = troops.Id, amount = troops.Amount })] : [],
            guardians = knowsGuardian && force.Guardian is { } guardian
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

    /// What the building's description promises for its level.
    string[] Sights(long player) => buildings.Highest(player, Shr.BuildingType.BuildingType_WATCH_TOWER) is var level and > 0
        ? definitions.Building(Shr.BuildingType.BuildingType_WATCH_TOWER, level)!.additional!.additionalValue.Split(';') : [];
}
