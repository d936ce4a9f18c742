/*
 * Collects a guardian's active skills into two snapshots and compares them. Callers either use
 * NoteBefore and NoteAfter around a change of data, or NoteLevels for two levels of the same
 * guardian, and then read All.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Guardians;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Finds the skills that a guardian gained or improved, by comparing two moments or two levels.</summary>
public sealed class GuardianSkillChanges(IGuardianDataProvider guardians)
{
    public readonly record struct Skill(float m_absolute, float m_relative, bool m_isCityBoost, UiModifierTarget m_modifierTarget);

    readonly Dictionary<string, Skill> m_skillsBeforeDataChange = [], m_skillsAfterDataChange = [];
    readonly List<int> m_skillIndexList = new(4);

    /// <summary>Returns the skills that are new or have a higher value, in the guardian's order. `Before` is null for a new skill.</summary>
    public IEnumerable<(string Id, Skill? Before, Skill After)> All
    {
        // Evaluated lazily against the current snapshots, so finish reading before taking new
        // ones. Skills that exist only in the earlier snapshot are not reported.
        get
        {
            foreach (var (id, after) in m_skillsAfterDataChange)
            {
                bool isKnown = m_skillsBeforeDataChange.TryGetValue(id, out var before);
                // Any difference in either value counts: (10, 0.05) against (12, 0.05) is
                // returned, equal pairs are not. A change of target or city boost alone is
                // ignored.
                if (!isKnown || (before.m_absolute, before.m_relative) != (after.m_absolute, after.m_relative))
                    yield return (id, isKnown ? before : null, after);
            }
        }
    }

    public void NoteBefore(UniqueGuardianStruct guardian) => Collect(guardian, guardians.GetLevel(guardians.GetUniqueId(guardian)), m_skillsBeforeDataChange);
    public void NoteAfter(UniqueGuardianStruct guardian) => Collect(guardian, guardians.GetLevel(guardians.GetUniqueId(guardian)), m_skillsAfterDataChange);

    /// <summary>
    /// Active skills and evolution are read as they are now for both levels, so only the effect of
    /// the level shows.
    /// </summary>
    public void NoteLevels(UniqueGuardianStruct guardian, int previousLevel, int currentLevel)
    {
        Collect(guardian, previousLevel, m_skillsBeforeDataChange);
        Collect(guardian, currentLevel, m_skillsAfterDataChange);
    }

    void Collect(UniqueGuardianStruct guardian, int level, Dictionary<string, Skill> into)
    {
        into.Clear();
        // The list is shared between calls to avoid allocating, so it must be emptied first.
        m_skillIndexList.Clear();
        guardians.GetActiveSkillIndices(guardians.GetGuardianValuesByGuardianStruct(guardian), m_skillIndexList, excludeCitySkills: false);
        string kind = guardian.m_guardianId!;
        int evolution = Math.Max(0, guardians.GetEvolution(guardians.GetUniqueId(guardian)));
        foreach (int index in m_skillIndexList)
        {
            if (!guardians.GetSkillType(kind, index, out string? id) || id == null) continue;
            // Levels count from 1 but the lookup from 0: level 5 asks for 4, and levels 1 and 0
            // both ask for 0.
            guardians.GetSkillModifier(kind, index, Math.Max(0, level - 1), evolution, out float absolute, out float relative);
            guardians.GetSkillModifierTarget(kind, index, out var target);
            into[id] = new(absolute, relative, guardians.IsCityBoost(kind, index), target);
        }
    }
}
