using Tarvenor.Rules.Battles;

namespace Tarvenor.Server.Services.Reports;

/// The data for the reports of a fight.
sealed record Fight(BattleOutcome Outcome, FightSide Attacker, FightSide Defender, Shr.Coordinates Place)
{
    /// True for a fight at a farming ground, false for one in a city or dungeon.
    public bool IsForField { get; init; }
    public bool IsForThrone { get; init; }
    /// The attacker's loot.
    public IReadOnlyList<Resp.Reward> Loot { get; init; } = [];
    public Resp.Guardian? CapturedGuardian { get; init; }
    /// The enemy in a dungeon.
    public Shr.DungeonApostateInfo? Apostate { get; init; }
    /// The alliance building that was attacked.
    public Resp.AllianceBuildingInfo? Building { get; init; }
}
