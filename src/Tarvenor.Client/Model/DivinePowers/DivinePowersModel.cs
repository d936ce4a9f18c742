/*
 * Stores the powers of player and alliance by id and derives research events from two snapshots of
 * what is running. A change calls `BeginUpdate`, edits the dictionaries and calls `EndUpdate`,
 * which dispatches the update signal, takes the second snapshot and reports the differences. Both
 * snapshots are shared fields that are refilled each time, so these pairs must not be nested, and
 * an edit made before `BeginUpdate` goes unnoticed.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Notifications;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.DivinePowers;

/// <summary>All powers, and which of them the player and the alliance have researched.
/// Every change compares the running research before and after it, and reports what has started, finished or was cancelled.</summary>
public sealed partial class DivinePowersModel : TvModel
{
    /// <summary>
    /// The groups whose running research is passed on to the notifications after each update.
    /// </summary>
    static readonly UiDivinePowerGroup[] s_remindedGroups =
        [UiDivinePowerGroup.Protection, UiDivinePowerGroup.War, UiDivinePowerGroup.Wealth, UiDivinePowerGroup.Alliance, UiDivinePowerGroup.AllianceBuilding];

    readonly ProtobufDictionary<string, Resp.ActiveDivinePower> m_activeDivinePowers;
    /// <summary>The level of each power under research, by its id.
    /// Levels are kept instead of messages, since these go back to their pool when replaced.</summary>
    readonly Dictionary<string, int> m_divinePowersInResearchBefore = [], m_divinePowersInResearchAfter = [];

    public DivinePowersModel()
    {
        m_activeDivinePowers = new(this, 8);
        m_activeAllianceDivinePowers = new(this, 4);
        m_donationOptions = new(this, 4);
    }

    [Inject] public DivinePowersModelUpdatedSignal UpdateSignal { get; set; }
    [Inject] public DivinePowerResearchStartedSignal StartedSignal { get; set; }
    [Inject] public DivinePowerResearchFinishedSignal FinishedSignal { get; set; }
    [Inject] public DivinePowerResearchCanceledSignal CanceledSignal { get; set; }
    [Inject] public NotificationDivinePowerResearchSignal NotificationDivinePowerSignal { get; set; }

    /// <summary>
    /// Built from empty startup data at first, so that it is not null before `Initialize`.
    /// </summary>
    public DivinePowerTree Tree { get; private set; } = new(new());

    public void Initialize(
        List<Resp.ActiveDivinePower> activeDivinePowers, Resp.ActiveAllianceDivinePowerList? activeAllianceDivinePowers, StartupDataModel startupData,
        Resp.AllianceDivinePowerDonationCooldown? donationCooldown)
    {
        // Tree and cooldown are replaced before `EndUpdate` dispatches, so listeners find them
        // matching the new powers.
        Tree = new(startupData);
        StoreCooldown(donationCooldown);
        // On the first call nothing was running before, so research already under way in the
        // loaded data is reported as started.
        BeginUpdate();
        m_activeDivinePowers.Clear();
        m_activeAllianceDivinePowers.Clear();
        foreach (var power in activeDivinePowers)
            if (!m_activeDivinePowers.TryAdd(power.id, power)) Records.ReportDouble(this, power.id);
        AddAlliancePowers(activeAllianceDivinePowers);
        EndUpdate();
    }

    public void Update(Resp.ActiveDivinePower divinePower)
    {
        BeginUpdate();
        m_activeDivinePowers[divinePower.id] = divinePower;
        EndUpdate();
    }

    public void Remove(Resp.ActiveDivinePower divinePower)
    {
        BeginUpdate();
        m_activeDivinePowers.Remove(divinePower.id);
        EndUpdate();
    }

    /// <summary>The player's or the alliance's.</summary>
    public Resp.ActiveDivinePower? GetActiveDivinePower(string id) =>
        m_activeDivinePowers.GetValueOrNull(id) ?? m_activeAllianceDivinePowers.GetValueOrNull(id)?.divinePower;

    /// <summary>The player's own powers.</summary>
    public IEnumerable<Resp.ActiveDivinePower> GetActiveDivinePowers() => m_activeDivinePowers.Values;

    /// <summary>Only one of a group can be under research.</summary>
    public Resp.ActiveDivinePower? GetResearchingDivinePower(UiDivinePowerGroup group)
    {
        // The player's powers are searched first, then the alliance's; null means that the group
        // has nothing under research.
        foreach (var power in m_activeDivinePowers.Values)
            if (IsResearching(power, group)) return power;
        foreach (var power in m_activeAllianceDivinePowers.Values)
            if (IsResearching(power.divinePower!, group)) return power.divinePower;
        return null;
    }

    void BeginUpdate() => CollectResearch(m_divinePowersInResearchBefore);

    void EndUpdate()
    {
        // Dispatched after the edit and before the research signals, so listeners to those come
        // after the general update.
        UpdateSignal.Dispatch();
        CollectResearch(m_divinePowersInResearchAfter);
        foreach (string id in m_divinePowersInResearchAfter.Keys)
            if (!m_divinePowersInResearchBefore.ContainsKey(id)) StartedSignal.Dispatch(id);
        foreach (var (id, level) in m_divinePowersInResearchBefore)
        {
            if (m_divinePowersInResearchAfter.ContainsKey(id)) continue;
            // Research that was running at level 2 has finished if the level is now 3. If it is
            // still 2, or the power is gone and the comparison with null is false, it was
            // cancelled.
            if (GetActiveDivinePower(id)?.currentLevel > level) FinishedSignal.Dispatch(id);
            else CanceledSignal.Dispatch(id);
        }
        // Sent for each of these groups even if nothing changed, with an empty id where no
        // research is running.
        foreach (var group in s_remindedGroups) NotificationDivinePowerSignal.Dispatch(GetResearchingDivinePower(group)?.id ?? "", group);
    }

    void CollectResearch(Dictionary<string, int> levels)
    {
        levels.Clear();
        // A level change counts as running only with a `doneAt` above 0. Assigning by index lets
        // an id held by both player and alliance pass without an exception; the alliance's level
        // then stays.
        foreach (var power in m_activeDivinePowers.Values.Concat(m_activeAllianceDivinePowers.Values.Select(entry => entry.divinePower!)))
            if (power.levelChange is { doneAt: > 0 }) levels[power.id] = power.currentLevel;
    }

    /// <summary>
    /// Uses the same test for running research as `CollectResearch`; change both together, or the
    /// notifications and the research signals will disagree.
    /// </summary>
    static bool IsResearching(Resp.ActiveDivinePower power, UiDivinePowerGroup group) =>
        power.levelChange is { doneAt: > 0 } && UiEnumHelper.Convert(power.divinePowerGroup) == group;
}
