namespace Tarvenor.Ui.Data.Reports;

/// <summary>What a guardian has to do with a report.</summary>
public enum ReportGuardianType
{
    Invalid = -1,
    Attacker = 0,
    Defender = 1,
    Escaped = 2,
    Captured = 3,
    Rescued = 4,
    Released = 5,
    Sacrificed = 6,
    Gathering = 7,
    Count = 8,
}
