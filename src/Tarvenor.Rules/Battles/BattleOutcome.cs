namespace Tarvenor.Rules.Battles;

/// <summary>The result of a battle.</summary>
/// <param name="Dominance">The ratio of the winner's strength to the loser's in the last phase; infinite without resistance.</param>
public sealed record BattleOutcome(
    bool AttackerWon, double Dominance, IReadOnlyList<Shr.BattlePhaseResult> Phases, SideOutcome Attacker, SideOutcome Defender)
{
    const double EXTREME = 2;

    public bool IsExtreme => Dominance >= EXTREME;
    /// <summary>True if the attackers did not overcome the fortifications.</summary>
    public bool FortificationsHeld => !AttackerWon && Phases is [{ type: Shr.BattlePhaseType.BattlePhaseType_SIEGE }];
}
