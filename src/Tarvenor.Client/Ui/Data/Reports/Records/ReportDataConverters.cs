using Tarvenor.Model.Gear;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>Turns the guardians of reports into those of screens.</summary>
public static class ReportDataConverters
{
    public static ReportGuardian ConvertGuardian(Resp.Guardian guardian) =>
        new(guardian.guardianId, new(guardian.owner), guardian.level, guardian.evolutionLevel, new(guardian.capturedBy), [], []);

    /// <summary>After a battle: with skills, gear and gained experience.</summary>
    public static ReportGuardian ConvertGuardian(Shr.GuardianValues guardian) => ConvertGuardian(guardian.guardian ?? new()) with
    {
        skills = ConvertSkills(guardian.skills),
        gear = ConvertGear(guardian.equippedGear),
        xpChange = guardian.xpGained,
    };

    /// <summary>As spies have seen it. Often they do not learn its level.</summary>
    public static ReportGuardian ConvertGuardian(Shr.GuardianInfo guardian)
    {
        var (level, evolution) = guardian.level > 0 ? (guardian.level, guardian.evolution) : (-1, -1);
        return new(guardian.name, new(guardian.owner), level, evolution, UiPlayerInfo.m_null, [], []);
    }

    public static List<GuardianGear> ConvertGear(IReadOnlyList<Resp.GuardianGear> gear) => [.. gear.Select(piece => new GuardianGear(piece))];

    public static List<ReportGuardianSkill> ConvertSkills(IReadOnlyList<Resp.GuardianSkill> skills) =>
        [.. skills.Select(skill => new ReportGuardianSkill(skill.id, skill.values.FirstOrDefault()?.factor ?? 0, skill.values.FirstOrDefault()?.summand ?? 0))];
}
