namespace Tarvenor.Ui.Data.Reports;

/// What a guardian's skill did in a battle.
public record struct ReportGuardianSkill(string skillType, float percent, float summand);
