namespace Tarvenor.Ui.Data.Reports;

/// <summary>How one phase of a battle ended for the player.</summary>
public enum BattlePhaseResult
{
    Invalid = 0,
    Won = 1,
    Lost = 2,
    Skipped = 3,
}
