namespace Tarvenor.Ui.Data.Reports;

/// <summary>What a guardian's skill did in a battle.</summary>
public record struct ReportGuardianSkill(string skillType, float percent, float summand);
