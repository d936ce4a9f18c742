using Tarvenor.Rules.Battles;

namespace Tarvenor.Server.Services.Reports;

/// All that is told of a fight between two armies.
sealed record Fight(BattleOutcome Outcome, FightSide Attacker, FightSide Defender, Shr.Coordinates Place)
{
    /// True for a fight for a farming ground, false for one in a city or dungeon.
    public bool IsForField { get; init; }
    /// What the attacker has taken.
    public IReadOnlyList<Resp.Reward> Loot { get; init; } = [];
    public Resp.Guardian? CapturedGuardian { get; init; }
    /// Whom the attacker has met in a dungeon.
    public Shr.DungeonApostateInfo? Apostate { get; init; }
    /// The building of an alliance for which they have fought.
    public Resp.AllianceBuildingInfo? Building { get; init; }
}
