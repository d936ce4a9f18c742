namespace Tarvenor.Rules.Battles;

/// The forces of one owner in a battle.
public sealed record BattleArmy
{
    public required IReadOnlyList<(Resp.TroopData Kind, int Amount)> Troops { get; init; }
    /// The participating guardians with their levels.
    public IReadOnlyList<(Resp.GuardianData Kind, int Level)> Guardians { get; init; } = [];
    /// All modifiers of this army, including the skills of its guardians. Those without an effect in battles are ignored.
    public IReadOnlyList<Shr.Modifier> Modifiers { get; init; } = [];
    /// The free beds in the owner's hospital.
    public long FreeBeds { get; init; }

    public ModifierSum Sum(params IReadOnlyList<Shr.ModifierTarget> targets)
    {
        var sum = new ModifierSum();
        foreach (var modifier in Modifiers)
            if (targets.Contains(modifier.appliesTo) && modifier.value is { } value)
                sum.Add(Tables.ModifierTypes.Of(modifier.appliesTo), value.factor, value.summand);
        return sum;
    }

    /// Returns the fraction by which the army reduces a value of its enemies: 0.1 for 10 %.
    public double Weakening(Shr.ModifierTarget target) =>
        Modifiers.Where(modifier => modifier.appliesTo == target).Sum(modifier => modifier.value?.factor ?? 0);
}
