using Tarvenor.Model.Gear;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Reports.Records;

/// Turns the guardians of reports into those of screens.
public static class ReportDataConverters
{
    public static ReportGuardian ConvertGuardian(Resp.Guardian guardian) =>
        new(guardian.guardianId, new(guardian.owner), guardian.level, guardian.evolutionLevel, new(guardian.capturedBy), [], []);

    /// After a battle: with skills, gear and gained experience.
    public static ReportGuardian ConvertGuardian(Shr.GuardianValues guardian) => ConvertGuardian(guardian.guardian ?? new()) with
    {
        skills = ConvertSkills(guardian.skills),
        gear = ConvertGear(guardian.equippedGear),
        xpChange = guardian.xpGained,
    };

    /// As spies have seen it.
    public static ReportGuardian ConvertGuardian(Shr.GuardianInfo guardian) =>
        new(guardian.name, new(guardian.owner), guardian.level, guardian.evolution, UiPlayerInfo.m_null, [], []);

    public static List<GuardianGear> ConvertGear(IReadOnlyList<Resp.GuardianGear> gear) => [.. gear.Select(piece => new GuardianGear(piece))];

    public static List<ReportGuardianSkill> ConvertSkills(IReadOnlyList<Resp.GuardianSkill> skills) =>
        [.. skills.Select(skill => new ReportGuardianSkill(skill.id, skill.values.FirstOrDefault()?.factor ?? 0, skill.values.FirstOrDefault()?.summand ?? 0))];
}
