namespace Tarvenor.Ui.Data.Buildings;

/// <summary>What is known about the player's buildings and about types of buildings.
/// An empty slot, an unknown type or level answers `Invalid`, 0, -1 or false.</summary>
public partial interface IBuildingDataProvider
{
    /// <summary>Stands in every city, and is never torn down or moved.</summary>
    bool IsMandatoryBuilding(UiBuildingType type);
    UiBuildingType GetType(int slotId);
    /// <summary>Of the first building of the type.</summary>
    int GetSlotId(UiBuildingType type);
    int GetSlotIdAtLevel(UiBuildingType type, int level);
    /// <summary>Of equal ones, the one that is being upgraded.</summary>
    int GetSlotIdWithHighestLevel(UiBuildingType type);
    UiBuildingState GetStatus(int slotId);
    int GetLevel(int slotId);
    int GetMaxLevel(int slotId);
    int GetMaxLevel(UiBuildingType type);
    int GetCurrentMandatoryBuildingLevel(UiBuildingType type);
    int GetPalaceLevel();

    int GetCount(UiBuildingType type);
    int GetMaxAmount(UiBuildingType type);
    int GetMaxAmountForPalaceLevel(UiBuildingType type, int palaceLevel);
    int GetRemainingAmount(UiBuildingType type);
    /// <summary>From which palace level on there may be one more: 0 for now, -1 for never.</summary>
    int GetPalaceLevelForAmountIncrease(UiBuildingType type);
    /// <summary>The palace's level allows none yet.</summary>
    bool IsLocked(UiBuildingType type);

    int GetNonIdleCount();
    /// <param name="reused">Is emptied and filled in place of a new list.</param>
    List<int> GetNonIdleSlots(List<int>? reused = null);
    /// <param name="type">`Invalid`: for any building that is not mandatory.</param>
    int GetFirstEmptySlot(UiBuildingType type);
    /// <summary>The idle building of the lowest level that can grow now.</summary>
    /// <param name="preventRestriction">Buildings that are held back by one of these do not count.</param>
    int GetLowestUpgradableBuilding(UiBuildingRestriction preventRestriction);
    bool CanCreateOrUpgradeAnyBuilding();

    /// <param name="level">The present one; 0 for a building that is not there yet.</param>
    BuildingRequirement GetNextUpgradeRequirement(UiBuildingType type, int level);
    bool CanUpgrade(UiBuildingType type, int level);
    /// <param name="level">The one to reach.</param>
    void GetCreationCost(UiBuildingType type, int level, Construction construction);
    /// <summary>Whole seconds, as the server counts them.</summary>
    long GetConstructionDurationInSecs(UiBuildingType type, int level);
    long GetDestructionDurationSecs(UiBuildingType type, int level);
}
