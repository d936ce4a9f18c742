/*
 * Gathers palace levels, modifiers and static data and passes them to the formulas in SpyWork.
 * SpyMission asks for the cost when the spies set out, and for success, detection and accuracy
 * when they arrive, so changes during the march count for the outcome but not for the price.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Services.Spies;

/// <summary>The costs and success of spies, which depend on their target.</summary>
sealed class SpySkills(GuardianMessages people, ModifierBook modifiers, StaticDataBook definitions)
{
    public Shr.Cost Cost(long player, long victim) => Cost(player, people.Info(victim).palaceLevel, factor: 1);
    public Shr.Cost CostAtBuilding(long player, int level) => Cost(player, level, definitions.Data.allianceBuildingSpyCostFactor);

    /// <summary>Failed spies are always detected.</summary>
    public (bool IsSuccessful, bool IsDetected) Try(long player, long victim, Random dice)
    {
        // NextDouble is below 1, so a chance of 1 always succeeds and a chance of 0 never does. A
        // failure makes the second roll unnecessary, and no number is drawn for it.
        bool isSuccessful = dice.NextDouble() < SpyWork.SuccessChance(people.Info(player).palaceLevel, people.Info(victim).palaceLevel);
        return (isSuccessful, !isSuccessful || dice.NextDouble() < DetectionChance(player, victim));
    }

    public double Accuracy(long player) => SpyWork.Accuracy(modifiers.Sum(player, ModifierTarget_SPY_ACCURACY));

    /// <summary>Returns the probability that successful spies are detected.</summary>
    public double DetectionChance(long spy, long victim) =>
        SpyWork.DetectionChance(modifiers.Sum(victim, ModifierTarget_SPY_DETECTION), modifiers.Sum(spy, ModifierTarget_DECREASE_SPY_DETECTION));

    /// <summary>
    /// Both public costs end here: a city counts with its owner's palace level and a factor of 1, a
    /// building with its own level and the configured factor. The price is in the resource of the
    /// base cost; only the amounts of the other two costs are used.
    /// </summary>
    Shr.Cost Cost(long player, int targetLevel, float factor)
    {
        var data = definitions.Data;
        long plain = SpyWork.PlainCost(people.Info(player).palaceLevel, targetLevel, data.spyBaseCost!.amount, data.spyDifferenceCost!.amount);
        int cost = SpyWork.Cost(plain, modifiers.Sum(player, ModifierTarget_DECREASE_SPY_COST), factor, data.spyMinCost!.amount);
        return Price.In(data.spyBaseCost.resourceName, cost);
    }
}
