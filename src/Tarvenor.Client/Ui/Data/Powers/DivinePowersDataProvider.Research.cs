/*
 * Works out the state, price, duration and progress of divine powers, for the temples' groups as
 * well as for the alliance's. Levels count from 0 here, with -1 for a power not yet researched,
 * whereas the model and the requirements count from 1; many of the additions and subtractions of 1
 * convert between the two. GetDivinePowerState brings the parts together: level, temple or
 * alliance level, requirements, running research and donations. Research modifiers change only
 * costs and durations outside of the alliance's groups.
 */
using System.Globalization;
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Powers;

/// <summary>What can be researched, what that costs, and how far it is.</summary>
public sealed partial class DivinePowersDataProvider
{
    const string ACCURACY_DP_PATTERN = "DP_SPY_ACCURACY_";

    static readonly UiDivinePowerGroup[] s_ownGroups = [UiDivinePowerGroup.Protection, UiDivinePowerGroup.War, UiDivinePowerGroup.Wealth];

    /// <summary>
    /// Scratch lists for callers within the class that only want the yes or no of
    /// CheckRequirementsFulfilled. Each check clears them.
    /// </summary>
    readonly List<string> m_requiredIds = [];
    readonly List<int> m_requiredLevels = [];

    /// <summary>
    /// The model's level 1 becomes 0, and a power it does not have becomes -1.
    /// </summary>
    public int GetLevel(string id) => (DivinePowers.GetActiveDivinePower(id)?.currentLevel ?? 0) - 1;
    public int GetMaxLevel(string id) => Find(id)?.Definition.maxLevel ?? 0;

    public int GetUnlockedLevel(UiDivinePowerGroup group) => group.IsOfAlliance() ? AllianceDataProvider.GetAllianceLevel(AllianceDataProvider.GetAllianceId())
        : BuildingDataProvider.IsLocked(TempleOf(group)) ? 0 : BuildingDataProvider.GetCurrentMandatoryBuildingLevel(TempleOf(group));

    public bool CheckRequirementsFulfilled(string id, int level, List<string> requiredIds, List<int> requiredLevels)
    {
        requiredIds.Clear();
        requiredLevels.Clear();
        // An unknown level is not fulfilled either, yet leaves both lists empty, so empty lists
        // alone do not mean that all is met.
        if (LevelOf(id, level) is not { } wanted) return false;
        foreach (var needed in wanted.requirement)
        {
            // With a needed level of 3 and a GetLevel of 1, 2 is less than 3, so the power is
            // listed, with level 2 as counted from 0.
            if (GetLevel(needed.id) + 1 >= needed.level) continue;
            requiredIds.Add(needed.id);
            requiredLevels.Add(needed.level - 1);
        }
        return requiredIds.Count == 0;
    }

    public DivinePowerState GetDivinePowerState(string id, UiDivinePowerGroup group)
    {
        int next = GetLevel(id) + 1;
        bool isOpen = next < GetMaxLevel(id), isUnlocked = GetUnlockedLevel(group) >= GetRequiredLevel(id);
        // A finished power has no next level, so its last one is checked: with 5 levels, GetLevel
        // is 4, next is 5 and level 4. The lower bound keeps an unknown power from getting -1.
        int level = isOpen ? next : Math.Max(0, next - 1);
        bool isMet = CheckRequirementsFulfilled(id, level, m_requiredIds, m_requiredLevels);
        string researching = GetResearchingDivinePowerId(group);

        var state = !isOpen
            ? DivinePowerState.Finished
            : researching == id ? DivinePowerState.InResearch : researching != "" ? DivinePowerState.OtherInResearch : DivinePowerState.Invalid;
        if (!isUnlocked) state |= DivinePowerState.LockedByLevel;
        if (!isMet) state |= DivinePowerState.LockedByDependency;
        // Donations matter only once nothing else but other research is in the way, and only the
        // first cost is compared with them.
        if (group.IsOfAlliance() && isOpen && isMet && isUnlocked && GetCost(out _, id, level, 0) is var needed and > 0)
            state |= GetCurrentDonation(id) < needed ? DivinePowerState.DonationNeeded : DivinePowerState.DonationFinished;

        // Completed donations are no hindrance. The rest is kept apart before the flags for
        // starting are added, since those would spoil the second test.
        var hindrances = state & ~DivinePowerState.DonationFinished;
        if (hindrances == 0) state |= DivinePowerState.CanStartResearch;
        // Other research alone blocks the normal start but not the instant one: OtherInResearch
        // (128) ends as 128 + 256 = 384.
        if (!group.IsOfAlliance() && (hindrances & ~DivinePowerState.OtherInResearch) == 0) state |= DivinePowerState.CanInstantResearch;
        return state;
    }

    /// <summary>
    /// A power the player does not have compares as null and so counts as not researched. A group
    /// without powers counts as complete.
    /// </summary>
    public bool AllDivinePowersResearched(UiDivinePowerGroup group) =>
        DivinePowers.Tree.All.All(power => power.Group != group || DivinePowers.GetActiveDivinePower(power.Id)?.currentLevel >= power.Definition.maxLevel);
    public bool AllDivinePowersResearched() => s_ownGroups.All(AllDivinePowersResearched);

    public string? GetHighestUnlockedDivinePower(UiDivinePowerGroup group)
    {
        int unlocked = GetUnlockedLevel(group);
        // Takes the first fitting power of each row and then the one from the last row that has
        // any; null if no row does.
        return DivinePowers.Tree.Rows(group)
            .Select(row => row.FirstOrDefault(power =>
                power.TempleLevel <= unlocked && CheckRequirementsFulfilled(power.Id, GetLevel(power.Id) + 1, m_requiredIds, m_requiredLevels)))
            .LastOrDefault(power => power != null)?.Id;
    }

    public int GetCostCount(string id, int level) => LevelOf(id, level)?.cost.Count ?? 0;

    /// <summary>Only what temples research gets cheaper.</summary>
    public int GetCost(out UiResourceType type, string id, int level, int costIndex)
    {
        // An amount of 0, also for a missing cost, skips the modifiers, which could otherwise add
        // to it.
        int amount = Read(LevelOf(id, level)?.cost, costIndex, out type);
        return amount == 0 || GetGroup(id).IsOfAlliance()
            ? amount
            : (int)Math.Clamp(ModifierDataProvider.ApplyModifiersLong(amount, UiModifierTarget.ResearchCost), 0, int.MaxValue);
    }

    public int GetBaseCost(string id, int level, int costIndex) => Read(LevelOf(id, level)?.cost, costIndex, out _);

    public bool IsAffordable(string id, int level)
    {
        // An unknown level has no costs, so the loop alone would call it affordable.
        if (LevelOf(id, level) == null) return false;
        for (int i = 0; i < GetCostCount(id, level); i++)
            if (GetCost(out var resource, id, level, i) > CityResources.GetValue(resource)) return false;
        return true;
    }

    /// <summary>
    /// 0 for an unknown level. Modified durations are capped to fit an int.
    /// </summary>
    public int GetDuration(string id, int level) => LevelOf(id, level) is not { } wanted ? 0
        : GetGroup(id).IsOfAlliance() ? wanted.duration
        : (int)Math.Min(ModifierDataProvider.ApplyDurationModifiers(wanted.duration, UiModifierTarget.ResearchSpeed), int.MaxValue);

    public string GetResearchingDivinePowerId(UiDivinePowerGroup group) => DivinePowers.GetResearchingDivinePower(group)?.id ?? "";
    /// <summary>
    /// Looks through the three groups of the temples in order and takes the first research found;
    /// that of the alliance is not considered.
    /// </summary>
    public string GetResearchingDivinePowerId() => s_ownGroups.Select(GetResearchingDivinePowerId).FirstOrDefault(id => id != "") ?? "";
    public long GetFinishedTime(string id) => DivinePowers.GetActiveDivinePower(id)?.levelChange?.doneAt ?? 0;
    /// <summary>
    /// 0 without research, but negative when the end has passed and the research is still in the
    /// data.
    /// </summary>
    public int GetRemainingSeconds(string id) =>
        GetFinishedTime(id) is var end and > 0 ? (int)Math.Clamp(end - ServerTime.CurrentTime, int.MinValue, int.MaxValue) : 0;

    public float GetProgress(string id)
    {
        if (DivinePowers.GetActiveDivinePower(id)?.levelChange is not { doneAt: > 0 } research) return 0;
        // The share of time still left is taken from 1, so the value grows towards the end. The
        // clock with fractions lets it move within a second.
        return 1 - Share.Of(research.doneAt - ServerTime.CurrentTimeDouble, research.doneAt - research.startedAt);
    }

    /// <summary>The id says how exact spies become: "DP_SPY_ACCURACY_75".</summary>
    public int GetMaxResearchedSpyAccuracy()
    {
        int best = 0;
        foreach (var power in DivinePowers.GetActiveDivinePowers())
        {
            // A power with a level change under way is passed over.
            if (power.levelChange is { doneAt: > 0 } || !power.id.StartsWith(ACCURACY_DP_PATTERN, StringComparison.Ordinal)) continue;
            // Only the digits up to the next underscore count: "DP_SPY_ACCURACY_75_2" gives 75. An
            // id without a plain number there is ignored, and 0 remains if none fits.
            if (int.TryParse(power.id[ACCURACY_DP_PATTERN.Length..].Split('_')[0], NumberStyles.None, CultureInfo.InvariantCulture, out int accuracy))
                best = Math.Max(best, accuracy);
        }
        return best;
    }

    /// <summary>
    /// A missing list or an index outside of it gives 0 and Invalid, so callers may ask without
    /// checking the count first.
    /// </summary>
    static int Read(List<Shr.Cost>? costs, int index, out UiResourceType type)
    {
        var cost = costs?.ElementAtOrDefault(index);
        type = cost == null ? UiResourceType.Invalid : UiEnumHelper.Convert(cost.resourceName);
        return cost?.amount ?? 0;
    }
}
