namespace Tarvenor.Ui.Data.Powers;

/// <summary>Research in the temples and in the alliance. Levels count from 0, and -1 means that nothing is researched yet.</summary>
public interface IDivinePowersDataProvider
{
    int GetRowCount(UiDivinePowerGroup group);
    int GetCount(UiDivinePowerGroup group, int row);
    string? GetId(UiDivinePowerGroup group, int row, int index);
    void GetIndexInfo(string id, out UiDivinePowerGroup group, out int row, out int index);
    int GetDivinePowerRow(string id);
    UiDivinePowerGroup GetGroup(string id);
    bool GetParentIds(List<string> ids, string id, int level);

    int GetLevel(string id);
    int GetMaxLevel(string id);
    /// <summary>What the temple or the alliance has reached.</summary>
    int GetUnlockedLevel(UiDivinePowerGroup group);
    /// <summary>Of the temple or the alliance.</summary>
    int GetRequiredLevel(string id);
    /// <summary>Of another power.</summary>
    int GetRequiredLevel(string targetId, int targetLevel, string requiredId);
    /// <param name="requiredIds">Gets what is missing.</param>
    bool CheckRequirementsFulfilled(string id, int level, List<string> requiredIds, List<int> requiredLevels);
    DivinePowerState GetDivinePowerState(string id, UiDivinePowerGroup group);
    bool AllDivinePowersResearched(UiDivinePowerGroup group);
    /// <summary>Of the player's own ones.</summary>
    bool AllDivinePowersResearched();
    string? GetHighestUnlockedDivinePower(UiDivinePowerGroup group);
    string? GetNextExtraMarchDivinePower();
    string? GetNextExtraMarchPresetDivinePower();
    string? GetUnlockingDivinePower(UiTroopId troop);
    UiBuildingType GetBuildingTypeFromModifierTarget(UiModifierTarget target);

    int GetCostCount(string id, int level);
    int GetCost(out UiResourceType type, string id, int level, int costIndex);
    /// <summary>Without bonuses.</summary>
    int GetBaseCost(string id, int level, int costIndex);
    bool IsAffordable(string id, int level);
    /// <summary>In seconds.</summary>
    int GetDuration(string id, int level);
    int GetPowerGain(string id, int level);

    bool HasValidModifierTarget(string id);
    UiDivinePowerType GetModifierType(string id, int level);
    UiModifierTarget GetModifierTarget(string id, int level);
    /// <summary>1.1 for 10 % more.</summary>
    float GetModifierFactor(string id, int level);
    float GetModifierAbsolute(string id, int level);
    int GetMaxResearchedSpyAccuracy();

    /// <summary>An empty text without research.</summary>
    string GetResearchingDivinePowerId(UiDivinePowerGroup group);
    /// <summary>Of the player's own ones.</summary>
    string GetResearchingDivinePowerId();
    int GetRemainingSeconds(string id);
    /// <summary>0..1</summary>
    float GetProgress(string id);
    /// <summary>On the server's clock.</summary>
    long GetFinishedTime(string id);

    bool CanStartResearchAllianceDivinePower(UiDivinePowerGroup groupFilter);
    bool IsFavourite(string id);
    int GetCurrentDonation(string id);
    int GetDonationCost(out UiResourceType type, string id, int level, int costIndex);
    void GetDonationCooldown(out long endTime, out bool locked);
    int GetDonationCooldownResetCost();
    /// <summary>0 while there are no valid options for this level.</summary>
    int GetDonationOptionCount(string id, int level);
    bool GetDonationOption(string id, int level, int index, out UiResourceType resource, out int amount, out float factor);
    IReadOnlyList<Resp.Reward>? GetPlayerDonationRewards(string id, int level);
    int GetAllianceXpGainFromDonation(string id, int level);
}
