namespace Tarvenor.Rules.Battles;

/// <summary>The forces of one owner in a battle.</summary>
public sealed record BattleArmy
{
    public required IReadOnlyList<(Resp.TroopData Kind, int Amount)> Troops { get; init; }
    /// <summary>The participating guardians with their levels.</summary>
    public IReadOnlyList<(Resp.GuardianData Kind, int Level)> Guardians { get; init; } = [];
    /// <summary>All modifiers of this army, including the skills of its guardians. Those without an effect in battles are ignored.</summary>
    public IReadOnlyList<Shr.Modifier> Modifiers { get; init; } = [];
    /// <summary>The free beds in the owner's hospital. Negative if more wounded are on their way there than find a bed.</summary>
    public long FreeBeds { get; init; }

    public ModifierSum Sum(params IReadOnlyList<Shr.ModifierTarget> targets)
    {
        var sum = new ModifierSum();
        foreach (var modifier in Modifiers)
            if (targets.Contains(modifier.appliesTo) && modifier.value is { } value)
                sum.Add(Tables.ModifierTypes.Of(modifier.appliesTo), value.factor, value.summand);
        return sum;
    }

    /// <summary>Returns the fraction by which the army reduces a value of its enemies: 0.1 for 10 %.</summary>
    public double Weakening(Shr.ModifierTarget target) =>
        Modifiers.Where(modifier => modifier.appliesTo == target).Sum(modifier => modifier.value?.factor ?? 0);
}
