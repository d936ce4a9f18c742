using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules;

/// <summary>Calculates the costs and durations of training and healing with the player's modifiers.</summary>
public static class TroopWork
{
    /// <summary>Indexed by tier. Fortifications have no targets per tier and use index 0.</summary>
    static readonly Shr.ModifierTarget[][] s_costTargets =
    [
        [ModifierTarget_FORTIFICATION_COSTS],
        [ModifierTarget_TROOP_TRAIN_COSTS, ModifierTarget_TROOP_T1_TRAIN_COSTS],
        [ModifierTarget_TROOP_TRAIN_COSTS, ModifierTarget_TROOP_T2_TRAIN_COSTS],
        [ModifierTarget_TROOP_TRAIN_COSTS, ModifierTarget_TROOP_T3_TRAIN_COSTS],
        [ModifierTarget_TROOP_TRAIN_COSTS, ModifierTarget_TROOP_T4_TRAIN_COSTS],
    ];
    static readonly Shr.ModifierTarget[][] s_speedTargets =
    [
        [ModifierTarget_FORTIFICATION_BUILD_TIME],
        [ModifierTarget_TRAIN_SPEED, ModifierTarget_TROOP_T1_TRAIN_SPEED],
        [ModifierTarget_TRAIN_SPEED, ModifierTarget_TROOP_T2_TRAIN_SPEED],
        [ModifierTarget_TRAIN_SPEED, ModifierTarget_TROOP_T3_TRAIN_SPEED],
        [ModifierTarget_TRAIN_SPEED, ModifierTarget_TROOP_T4_TRAIN_SPEED],
    ];

    public static bool IsFortification(Resp.TroopData troop) => troop.troopType == Shr.TroopType.TroopType_FORTIFICATION;

    /// <summary>Returns the modifier targets for the training costs of a kind of troop.</summary>
    public static Shr.ModifierTarget[] CostTargets(Resp.TroopData troop) => s_costTargets[IsFortification(troop) ? 0 : troop.tier];

    /// <summary>Returns the modifier targets for the training speed of a kind of troop.</summary>
    public static Shr.ModifierTarget[] SpeedTargets(Resp.TroopData troop) => s_speedTargets[IsFortification(troop) ? 0 : troop.tier];

    /// <summary>Returns the cost of one troop without rounding. Costs in ankhs are ignored, because ankhs only pay for time.</summary>
    public static double UnitCost(Shr.Cost cost, ModifierSum modifiers) =>
        cost.resourceName == Shr.ResourceName.ResourceName_ANKHS ? 0 : Math.Max(0, modifiers.Of(cost.amount));

    /// <summary>Returns the cost of several troops of one kind, which is rounded up once for the total.</summary>
    public static int Cost(Shr.Cost cost, ModifierSum modifiers, int amount) => (int)Math.Min(GameRound.Up(UnitCost(cost, modifiers) * amount), int.MaxValue);

    /// <summary>Rounded down to whole seconds, but at least one.</summary>
    public static int TrainingSeconds(Resp.TroopData troop, ModifierSum speed, int amount) =>
        (int)Math.Clamp(Seconds(troop.productionTime, speed, amount), 1, int.MaxValue);

    /// <summary>Returns the duration for one kind of troop, rounded to the nearest second with halves to the even number.</summary>
    public static int HealingSeconds(Resp.TroopData troop, ModifierSum speed, int amount) =>
        (int)Math.Min(Math.Round(Seconds(troop.healingTime, speed, amount), MidpointRounding.ToEven), int.MaxValue);

    /// <summary>Returns the duration for all kinds together, which is at least one second.</summary>
    public static int WholeHealingSeconds(long sum) => (int)Math.Clamp(sum, 1, int.MaxValue);

    static double Seconds(long milliseconds, ModifierSum speed, int amount) => (double)speed.OfDuration(milliseconds) * amount / 1000;
}
