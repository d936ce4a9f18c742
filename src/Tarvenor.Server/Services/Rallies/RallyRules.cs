using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>The size limits of rallies, which depend on the leader.</summary>
sealed class RallyRules(BuildingBook buildings, BotRoster bots, ModifierBook modifiers, StaticDataBook definitions)
{
    /// <summary>Determined by the alliance hall; 0 without one. A bot's alliance hall has the level of its palace.</summary>
    public long Capacity(long owner, Shr.TargetType target)
    {
        int hall = bots.Find(owner)?.PalaceLevel
            ?? (buildings.IsLocked(owner, BuildingType_ALLIANCE_HALL) ? 0 : buildings.Highest(owner, BuildingType_ALLIANCE_HALL));
        var sum = target == Shr.TargetType.TargetType_ALLIANCE_BUILDING
            ? modifiers.Sum(owner, ModifierTarget_RALLY_ATTACK_CAPACITY, ModifierTarget_AB_RALLY_ATTACK_CAPACITY)
            : modifiers.Sum(owner, ModifierTarget_RALLY_ATTACK_CAPACITY);
        return sum.OfWhole(definitions.Building(BuildingType_ALLIANCE_HALL, hall)?.supported?.amount ?? 0);
    }

    /// <summary>Returns the maximum number of allies that can join.</summary>
    public long MostSupporters(long owner) => modifiers.Sum(owner, ModifierTarget_MAX_RALLY_PARTICIPANTS).OfWhole(definitions.Data.maximumRallyParticipants);
}
