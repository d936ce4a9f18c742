namespace Tarvenor.Rules.Battles;

/// What one owner brings into a battle.
public sealed record BattleArmy
{
    public required IReadOnlyList<(Resp.TroopData Kind, int Amount)> Troops { get; init; }
    /// Those who take part, with their levels.
    public IReadOnlyList<(Resp.GuardianData Kind, int Level)> Guardians { get; init; } = [];
    /// All bonuses that count for this army, among them the skills of its guardians. Those that change no battle are ignored.
    public IReadOnlyList<Shr.Modifier> Modifiers { get; init; } = [];
    /// How many wounded the owner's hospital can still take.
    public long FreeBeds { get; init; }

    public ModifierSum Sum(params IReadOnlyList<Shr.ModifierTarget> targets)
    {
        var sum = new ModifierSum();
        foreach (var modifier in Modifiers)
            if (targets.Contains(modifier.appliesTo) && modifier.value is { } value)
                sum.Add(Tables.ModifierTypes.Of(modifier.appliesTo), value.factor, value.summand);
        return sum;
    }

    /// By how much the army weakens a value of its enemies: 0.1 takes 10 %.
    public double Weakening(Shr.ModifierTarget target) =>
        Modifiers.Where(modifier => modifier.appliesTo == target).Sum(modifier => modifier.value?.factor ?? 0);
}
