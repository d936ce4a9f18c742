using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Frame.StartupData;

/// <summary>Guardians, in the order in which screens show them.</summary>
public sealed partial class StartupDataModel
{
    readonly List<string> m_guardianIds = [];
    Dictionary<string, Resp.GuardianData> m_guardianDataById = [];
    Dictionary<string, Resp.GuardianData> m_guardiansByMaterial = [];

    public IReadOnlyList<string> GetGuardianIds() => m_guardianIds;
    public bool GuardianExists(string? id) => GetStaticGuardianDataByName(id) != null;
    public Resp.GuardianData? GetStaticGuardianDataByName(string? id) => id == null ? null : m_guardianDataById.GetValueOrDefault(id);
    /// <summary>The guardian that is summoned and raised with this resource, in any spelling of its name.</summary>
    public Resp.GuardianData? GetGuardianByMaterial(string resourceName) => m_guardiansByMaterial.GetValueOrDefault(resourceName);
    public int SacrificeGuardianLevelRequirement => m_staticData.minPalaceLevelForGuardianSacrifice;

    /// <summary>The first skill that changes this target by a share, or by an amount; empty if there is none.</summary>
    public string FindGuardianSkillWithModifierTarget(UiModifierTarget target, bool percentageSkill)
    {
        var wireTarget = UiEnumHelper.Convert(target);
        var skills = m_staticData.guardian.SelectMany(guardian => guardian.skills);
        return skills.FirstOrDefault(skill => skill.target == wireTarget && skill.values is [var first, ..] && first.summand == 0 == percentageSkill)?.id ?? "";
    }

    void IndexGuardians()
    {
        m_guardianDataById = UniqueTable(m_staticData.guardian, guardian => guardian.guardianId, guardian => guardian);
        m_guardiansByMaterial = m_guardianDataById.Values.Where(guardian => guardian.materialId.Length > 0)
            .DistinctBy(guardian => guardian.materialId, StringComparer.OrdinalIgnoreCase)
            .ToDictionary(guardian => guardian.materialId, StringComparer.OrdinalIgnoreCase);
        m_guardianIds.Clear();
        m_guardianIds.AddRange(m_guardianDataById.Values
            .OrderBy(guardian => guardian.rarity)
            .ThenByDescending(guardian => guardian.notHuntable)
            .ThenByDescending(guardian => guardian.guardianId, StringComparer.CurrentCulture)
            .Select(guardian => guardian.guardianId));
    }
}
