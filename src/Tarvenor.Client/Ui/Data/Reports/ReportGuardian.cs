using Tarvenor.Model.Gear;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Reports;

/// <summary>A guardian in a report, and what he has learned. Level and evolution are -1 if they are not known.</summary>
public record struct ReportGuardian(
    string type, UiPlayerInfo owner, int level, int evolution, UiPlayerInfo capturedBy, IReadOnlyList<ReportGuardianSkill> skills,
    IReadOnlyList<GuardianGear> gear, int xpChange = 0);
