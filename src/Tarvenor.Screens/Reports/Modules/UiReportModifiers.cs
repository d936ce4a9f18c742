/*
 * Gathers the bonuses of both sides in m_modifiers and shows them as one card for each source.
 * Each update clears the sums, runs Collect once for each side, lets Group filter, sort and group
 * the result, and passes each group to a clone of the template. The clones in m_filled are kept
 * between updates: missing ones are added and surplus ones hidden.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Guardians;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>Compares the bonuses of both sides, grouped by source.</summary>
public sealed class UiReportModifiers : UiReportView
{
    /// <summary>Reports have no modifier source for guardians and gear, so they are added here.</summary>
    public enum ExtendedSource
    {
        /// <summary>
        /// Group sorts by these numbers, so guardian skills come first, then gear, then the sources
        /// that the report names itself.
        /// </summary>
        Invalid = 0,
        Guardian = 1,
        Gear = 2,
        Normal = 3,
    }

    public readonly record struct Modifier(float Absolute, float Percentage)
    {
        /// <summary>
        /// Absolute and relative parts are summed separately and never converted into each other.
        /// </summary>
        public static Modifier operator +(Modifier a, Modifier b) => new(a.Absolute + b.Absolute, a.Percentage + b.Percentage);
    }

    public readonly record struct ModifierPair(Modifier Attacker, Modifier Defender);
    /// <summary>
    /// Source tells groups apart only for Normal. Guardian and Gear use UiModifierSource.Invalid,
    /// so each of them forms a single group.
    /// </summary>
    public readonly record struct ModifierKey(ExtendedSource ExtendedSource, UiModifierSource Source, UiModifierTarget Target);

    readonly Dictionary<ModifierKey, ModifierPair> m_modifiers = [];
    /// <summary>
    /// The clone at index i shows group i. The list only grows, up to the largest number of groups
    /// seen so far.
    /// </summary>
    readonly List<UiReportModifiersBySource> m_filled = [];

    [Inject] public UiModifierListViewModel ModifierListViewModel { get; set; }

    /// <summary>A template, which is never shown itself.</summary>
    [Authored] public UiReportModifiersBySource m_modifierList;
    [Authored] public SceneObject m_nothing;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Add sums onto existing entries, so without clearing, each update would count the bonuses
        // once more.
        m_modifiers.Clear();
        Collect(attacker: true);
        Collect(attacker: false);
        var groups = Group(m_modifiers).ToArray();
        m_nothing.SetActive(groups.Length == 0);
        while (m_filled.Count < groups.Length) m_filled.Add(UiBehaviour.CloneScenode(m_modifierList));
        for (int i = 0; i < m_filled.Count; i++)
        {
            m_filled[i].SceneObject.SetActive(i < groups.Length);
            if (i < groups.Length) m_filled[i].Initialize(ReportId, groups[i]);
        }
    }

    /// <summary>Skips the bonus of the city guardian, which has no effect on anybody who reads a report.</summary>
    public static IEnumerable<IGrouping<(ExtendedSource ExtendedSource, UiModifierSource Source), KeyValuePair<ModifierKey, ModifierPair>>> Group(
        IReadOnlyDictionary<ModifierKey, ModifierPair> modifiers) => modifiers
        .Where(modifier => modifier.Key.Source != UiModifierSource.CityGuardian)
        .OrderBy(modifier => modifier.Key.ExtendedSource).ThenBy(modifier => modifier.Key.Source).ThenBy(modifier => modifier.Key.Target)
        .GroupBy(modifier => (modifier.Key.ExtendedSource, modifier.Key.Source));

    void Collect(bool attacker)
    {
        // The loop ends at the first index for which GetModifier returns false.
        for (int i = 0; ReportData.GetModifier(ReportId, attacker, i, out var source, out var target, out float absolute, out float relative); i++)
            Add(attacker, new(ExtendedSource.Normal, source, target), new(absolute, relative));
        ReportData.GetGuardians(ReportId, GetGuardianType(attacker), -1, out var guardians);
        foreach (var guardian in guardians ?? [])
        {
            // A skill without a modifier target is passed over, as it could not be compared with
            // anything.
            foreach (var skill in guardian.skills)
                if (Data.GuardianDataProvider.GetSkillModifierTarget(guardian.type, skill.skillType, out var target))
                    Add(attacker, new(ExtendedSource.Guardian, UiModifierSource.Invalid, target), new(skill.summand, skill.percent));
            // The skills were added just above. Combining them into the gear values would count
            // them twice.
            foreach (var gear in ModifierListViewModel.GetModifiers(guardian, combineModifiersWithSkills: false))
                Add(attacker, new(ExtendedSource.Gear, UiModifierSource.Invalid, gear.Target), new(gear.GetAbsolute(), gear.GetRelative()));
        }
    }

    void Add(bool attacker, ModifierKey key, Modifier value)
    {
        // An unknown key gives a pair of zeros, so a side without the bonus stays at 0. Two
        // attacking guardians with 5 and 3 percent for one target end as 8 for the attacker and 0
        // for the defender.
        var pair = m_modifiers.GetValueOrDefault(key);
        m_modifiers[key] = attacker ? pair with { Attacker = pair.Attacker + value } : pair with { Defender = pair.Defender + value };
    }
}
