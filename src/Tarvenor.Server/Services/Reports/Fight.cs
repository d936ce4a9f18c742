using Tarvenor.Rules.Battles;

namespace Tarvenor.Server.Services.Reports;

/// <summary>The data for the reports of a fight.</summary>
sealed record Fight(BattleOutcome Outcome, FightSide Attacker, FightSide Defender, Shr.Coordinates Place)
{
    /// <summary>True for a fight at a farming ground, false for one in a city or dungeon.</summary>
    public bool IsForField { get; init; }
    public bool IsForThrone { get; init; }
    /// <summary>The attacker's loot.</summary>
    public IReadOnlyList<Resp.Reward> Loot { get; init; } = [];
    public Resp.Guardian? CapturedGuardian { get; init; }
    /// <summary>The enemy in a dungeon.</summary>
    public Shr.DungeonApostateInfo? Apostate { get; init; }
    /// <summary>The alliance building that was attacked.</summary>
    public Resp.AllianceBuildingInfo? Building { get; init; }
}
