namespace Tarvenor.Rules.Battles;

/// How a battle ended.
/// <param name="Dominance">How many times stronger the winner was in the last phase; infinite if nobody resisted.</param>
public sealed record BattleOutcome(
    bool AttackerWon, double Dominance, IReadOnlyList<Shr.BattlePhaseResult> Phases, SideOutcome Attacker, SideOutcome Defender)
{
    const double EXTREME = 2;

    public bool IsExtreme => Dominance >= EXTREME;
    /// The attackers never got past the fortifications.
    public bool FortificationsHeld => !AttackerWon && Phases is [{ type: Shr.BattlePhaseType.BattlePhaseType_SIEGE }];
}
