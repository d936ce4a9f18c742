using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>What is known about kinds of troops and fortifications, and about those in the player's city.
/// An unknown kind answers `INVALID`, 0 or false.</summary>
public interface ITroopDataProvider
{
    /// <param name="tier">0 for all.</param>
    void GetTroopTypes(List<STroopType> dst, int tier, bool excludeFortifications);
    /// <summary>Lower tiers first, then troops before fortifications, then what can be trained, then by attribute.</summary>
    void GetSortedTroopTypes(List<STroopType> dst, int tier, bool excludeFortifications);
    UiTroopId GetTroopId(UiTroopAttribute troopAttribute, int tier);
    int GetTier(UiTroopId type);
    UiTroopCategory GetCategory(UiTroopId type);
    UiTroopAttribute GetAttribute(UiTroopId type);
    bool IsFortification(UiTroopId type);
    int GetMaxTierTroops();
    int GetMaxTierFortifications();

    int GetAmountInCity(UiTroopId type);
    int GetTotalTroopAmountInCity();
    int GetTotalFortificationsAmount();
    bool HasAnyTroopOfTierInCity(int tier);

    /// <summary>How many of them the stocks pay for.</summary>
    int GetAffordableCount(UiTroopId type);
    int GetCost(UiTroopId type, UiResourceType resourceType, int amount);
    /// <summary>The cost without modifiers.</summary>
    int GetBaseCost(UiTroopId type, UiResourceType resourceType, int amount);
    /// <summary>For one troop.</summary>
    float GetProductionDurationSecs(UiTroopId type);
    /// <summary>The duration of a whole order, exactly as the server computes it.</summary>
    int GetTrainingSeconds(UiTroopId type, int amount);
    float GetUpkeep(UiTroopId type);
    int GetActiveTaskCount(UiTroopCategory category);
    int GetMaxSimultaneousTaskCount();

    float GetFieldBattleDamage(UiTroopId type, IModifierExtension? extension = null);
    float GetSiegeBattleDamage(UiTroopId type, IModifierExtension? extension = null);
    float GetProtection(UiTroopId type, IModifierExtension? extension = null);
    float GetDomination(UiTroopId type);
    double GetLoot(UiTroopId type, IModifierExtension? extension = null, WmEntityType targetType = WmEntityType.None);
    float GetFortificationDamage(UiTroopId type, IModifierExtension? extension = null);
    float GetFortificationDefense(UiTroopId type, IModifierExtension? extension = null);
    /// <summary>What one adds to the work on an alliance building, each second.</summary>
    double GetConstructionPoints(UiTroopId troopType, IModifierExtension? modifierExtension = null);
    float GetSpeed(UiTroopId type, IModifierExtension? extension = null);
    /// <summary>Without modifiers.</summary>
    int GetPower(UiTroopId type);

    long GetPowerGainedByAllTroopsInCity(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null);
    float GetAttackOfAllTroopsInCity(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null);
    float GetElementalForceOfAllTroopsInCity(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null);
    float GetDefenseOfAllTroopsInCity(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null);
    float GetTotalFortificationsDamage(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null);
    float GetTotalFortificationsDefense(IReadOnlyList<UiModifierTarget>? excludeModifierTargets = null);
    /// <summary>Infantry beats cavalry, cavalry beats ranged troops, and those beat infantry.</summary>
    void GetRatiosForRockPaperScissors(out float infantryRatio, out int infantryCount, out float cavalryRatio,
        out int cavalryCount, out float rangedRatio, out int rangedCount);

    /// <summary>Adds to what the map holds.</summary>
    void GetAllTroopsOnMarches(Dictionary<UiTroopId, int> outlist);
    /// <summary>A list for each tier, the highest first.</summary>
    void GetAllTroopsInCitySortedByTypeStateAndTier(List<List<TroopInfoStruct>> outlist, bool fortifications);
}
