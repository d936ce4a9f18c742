/*
 * Works out how far a guardian has grown, what the next step costs, and which stats and power
 * follow from it. A unique id leads to the level, xp and evolution of one guardian, a kind id to
 * the tables of its definition; methods that take both expect them to belong together. Levels
 * count from 1 and evolutions from 0, with -1 for a guardian that is not summoned. The arithmetic
 * is left to `GuardianRules`, while `HasMaterial` decides for all summoning and evolving.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Rules;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Ui.Data.Guardians;

/// <summary>Levels, evolutions, and what they make of a guardian.</summary>
public sealed partial class GuardianDataProvider
{
    public int GetLevel(long uniqueId) => Find(uniqueId)?.level ?? 0;
    public int GetMaxLevel(string guardianId) => DataOf(guardianId)?.stats.Count ?? 0;
    /// <summary>
    /// Without `GuardianExists`, a kind without definition would have the maximum 0, and every
    /// level would pass as the highest.
    /// </summary>
    public bool IsAtMaxLevel(long uniqueId) =>
        Find(uniqueId) is { } guardian && GuardianExists(guardian.guardianId) && guardian.level >= GetMaxLevel(guardian.guardianId);
    public int GetXp(long uniqueId) => Find(uniqueId)?.xp ?? 0;
    /// <summary>
    /// At the highest level the lookup for the level above gives -1, which `Math.Max` turns into 0.
    /// </summary>
    public float GetRequiredXp(long uniqueId) =>
        Find(uniqueId) is { } guardian ? Math.Max(0, GetRequiredXpForLevel(guardian.guardianId, guardian.level + 1)) : 0;
    public int GetRemainingXp(long uniqueId) => (int)GetRequiredXp(uniqueId) - GetXp(uniqueId);
    /// <summary>
    /// Level 1 is at index 0 of the stats, hence `level - 1`.
    /// </summary>
    public int GetRequiredXpForLevel(string guardianId, int level) => level < 1 ? 0 : DataOf(guardianId)?.stats.ElementAtOrDefault(level - 1)?.xpPerLevel ?? -1;

    public int MissingExperienceToMaxLevel(long uniqueId, string guardianId)
    {
        int missing = GetRemainingXp(uniqueId);
        // `GetRemainingXp` has already covered the next level, so the sum goes on two above the
        // current one. At level 3 of 5 it covers level 4, and the loop adds only level 5.
        for (int level = GetLevel(uniqueId) + 2; level <= GetMaxLevel(guardianId); level++) missing += GetRequiredXpForLevel(guardianId, level);
        return missing;
    }

    /// <summary>
    /// Adds the xp to what the guardian has and lets `GuardianRules.AfterGain` find the level
    /// reached. `leftOverXp` is the rest only if a level was gained; otherwise, and for an unknown
    /// kind, it stays the full `xp`.
    /// </summary>
    public int GetGainedLevelsForXpAmount(long uniqueId, string guardianId, int xp, out int leftOverXp)
    {
        leftOverXp = xp;
        int before = GetLevel(uniqueId);
        if (DataOf(guardianId) is not { } kind) return 0;
        // Widened to long before adding, because the sum of two ints can overflow.
        var (level, rest) = GuardianRules.AfterGain(kind, before, (long)GetXp(uniqueId) + xp);
        if (level > before) leftOverXp = rest;
        return level - before;
    }

    public int GetEvolution(long uniqueId) => Find(uniqueId) is { state: not GuardianState_NONE } guardian ? guardian.evolutionLevel : -1;
    /// <summary>
    /// Evolutions start at 0, so a list of six costs makes 5 the highest.
    /// </summary>
    public int GetMaxEvolution(string guardianId) => DataOf(guardianId) is { } kind ? kind.costsPerEvolution.Count - 1 : 0;
    public bool IsAtMaxEvolution(long uniqueId) =>
        Find(uniqueId) is { } guardian && GuardianExists(guardian.guardianId) && GetEvolution(uniqueId) >= GetMaxEvolution(guardian.guardianId);

    public string GetRequiredMaterialType(string guardianId) => DataOf(guardianId)?.materialId ?? "";
    /// <summary>
    /// Capped before the cast, as a larger stock would not fit into an int.
    /// </summary>
    public int GetOwnedMaterial(string guardianId) => (int)Math.Min(CityResourceDataProvider.GetValue(GetRequiredMaterialType(guardianId)), int.MaxValue);
    public int GetRequiredMaterial(long uniqueId, string guardianId) =>
        DataOf(guardianId) is { } kind ? GuardianRules.NextMaterial(kind, GetEvolution(uniqueId)) : -1;
    public string? GetGuardianIdMatchingMaterial(string resourceName) => StartupDataModel.GetGuardianByMaterial(resourceName)?.guardianId;

    public bool CanSummon(string guardianId, long uniqueId) => GetState(uniqueId) == UiGuardianState.NotSummoned && HasMaterial(guardianId, uniqueId);
    public bool CanEvolve(string guardianId, long uniqueId) => GetState(uniqueId) != UiGuardianState.NotSummoned && HasMaterial(guardianId, uniqueId);
    /// <summary>
    /// Does not look at the state, so a captive guardian with enough material passes too.
    /// </summary>
    public bool CanSummonOrEvolve(string guardianId, long uniqueId) => HasMaterial(guardianId, uniqueId);

    /// <summary>Evolving comes first; of several that could be summoned it is the last one.</summary>
    public string FindAnyEvolvableOrSummonableGuardian(out bool summonable)
    {
        string found = "";
        summonable = false;
        foreach (string id in StartupDataModel.GetGuardianIds())
        {
            // For a kind that the player does not own this is -1, and the material asked for is
            // then that of summoning.
            long guardian = GetUniqueIdOwn(id);
            if (!HasMaterial(id, guardian)) continue;
            // Returns at once, with `summonable` still false. Guardians that are neither free nor
            // unsummoned are passed over, even with enough material.
            if (IsFree(GetState(guardian))) return id;
            if (GetState(guardian) == UiGuardianState.NotSummoned) found = id;
        }
        // Set also when nothing was found, so look at the returned text first.
        summonable = true;
        return found;
    }

    /// <summary>
    /// The power includes equipped gear, the other three values do not. The result is true in each
    /// case and says nothing about whether the guardian exists.
    /// </summary>
    public bool GetStats(long uniqueId, string guardianId, out float power, out float fieldDamage, out float protection, out float siegeDamage)
    {
        var stats = StatsOf(guardianId, GetLevel(uniqueId));
        power = GetPower(uniqueId);
        fieldDamage = stats.fieldBattleDamage;
        protection = stats.protection;
        siegeDamage = stats.siegeBattleDamage;
        return true;
    }

    public float GetStatFieldDamage(long uniqueId, string guardianId) => StatsOf(guardianId, GetLevel(uniqueId)).fieldBattleDamage;
    public float GetStatProtection(long uniqueId, string guardianId) => StatsOf(guardianId, GetLevel(uniqueId)).protection;
    public float GetStatSiegeDamage(long uniqueId, string guardianId) => StatsOf(guardianId, GetLevel(uniqueId)).siegeBattleDamage;
    public float GetStatElementalForce(long uniqueId, string guardianId) => StatsOf(guardianId, GetLevel(uniqueId)).strength;
    public double GetConstructionPoints(long uniqueId) =>
        Find(uniqueId) is { } guardian ? StartupDataModel.GetGuardianAllianceBuildingsConstructionPointsPerSecond(guardian.level, guardian.evolutionLevel) : 0;

    public long GetPower(long uniqueId) => Find(uniqueId) is { } guardian
        ? GetPower(guardian.guardianId, guardian.level, guardian.evolutionLevel, GuardianGearDataProvider.GetEquippedGearList(uniqueId)) : 0;
    public long GetPower(string guardianId) => GetPower(GetUniqueIdOwn(guardianId));

    public long GetPower(string guardianId, int level, int evolution) => GetPower(guardianId, level, evolution, []);

    public long GetPower(string guardianId, int level, int evolution, IReadOnlyList<GuardianGear> gear)
    {
        // An evolution of -1 or one beyond the table has no power modifier, so the power is 0 and
        // gear is not counted either.
        if (DataOf(guardianId) is not { } kind || evolution < 0 || evolution >= kind.powerModifierPerEvolution.Count) return 0;
        long power = GuardianRules.Power(kind, level, evolution);
        if (!FeatureFlagDataProvider.IsCraftingEnabled()) return power;
        // A piece whose definition is not found adds 0.
        return power + gear.Sum(piece => GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId)?.EquipPower ?? 0);
    }

    /// <summary>
    /// The test for `&gt;= 0` comes first because -1 means that no step is left or the kind is
    /// unknown; any stock would satisfy a need of -1.
    /// </summary>
    bool HasMaterial(string guardianId, long uniqueId) =>
        GetRequiredMaterial(uniqueId, guardianId) is >= 0 and var needed && GetOwnedMaterial(guardianId) >= needed;

    Resp.GuardianLevel StatsOf(string guardianId, int level) => GuardianRules.Stats(DataOf(guardianId), level);
}
