using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules;

/// Costs and durations of training and healing, with the player's modifiers applied.
public static class TroopWork
{
    /// By tier. Fortifications have no targets of their own for each tier, and stand at 0.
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

    /// The modifier targets that change the training cost of a kind of troop.
    public static Shr.ModifierTarget[] CostTargets(Resp.TroopData troop) => s_costTargets[IsFortification(troop) ? 0 : troop.tier];

    /// The modifier targets that change the training speed of a kind of troop.
    public static Shr.ModifierTarget[] SpeedTargets(Resp.TroopData troop) => s_speedTargets[IsFortification(troop) ? 0 : troop.tier];

    /// The modified cost of one troop, not rounded. Ankhs pay for time and are never a cost of the troop itself.
    public static double UnitCost(Shr.Cost cost, ModifierSum modifiers) =>
        cost.resourceName == Shr.ResourceName.ResourceName_ANKHS ? 0 : Math.Max(0, modifiers.Of(cost.amount));

    /// The cost of several troops of one kind, rounded up once for all of them.
    public static int Cost(Shr.Cost cost, ModifierSum modifiers, int amount) => (int)Math.Min(GameRound.Up(UnitCost(cost, modifiers) * amount), int.MaxValue);

    /// Truncated to whole seconds, and at least one.
    public static int TrainingSeconds(Resp.TroopData troop, ModifierSum speed, int amount) =>
        (int)Math.Clamp(Seconds(troop.productionTime, speed, amount), 1, int.MaxValue);

    /// The share of one kind of troop in a healing, to the nearest second with halves going to the even one.
    public static int HealingSeconds(Resp.TroopData troop, ModifierSum speed, int amount) =>
        (int)Math.Min(Math.Round(Seconds(troop.healingTime, speed, amount), MidpointRounding.ToEven), int.MaxValue);

    /// The duration of a whole healing, given the sum of its kinds' shares. Even the shortest takes a second.
    public static int WholeHealingSeconds(long sum) => (int)Math.Clamp(sum, 1, int.MaxValue);

    static double Seconds(long milliseconds, ModifierSum speed, int amount) => (double)speed.OfDuration(milliseconds) * amount / 1000;
}
