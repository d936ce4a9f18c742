using Tarvenor.Core;
using Tarvenor.Model.Vip;

namespace Tarvenor.Ui.Data.Definitions;

/// <summary>The game's definitions, with the player's bonuses where they change them. What is not defined answers none, 0 or an empty text.</summary>
public interface IStartupDataProvider
{
    /// <summary>A building task that ends within this time can be finished for free.</summary>
    long GetBuildingFreeSpeedUpDurationSecs(OptionalOut<UiModifierSource>? boostSource = null);
    /// <summary>With all queues that can be bought.</summary>
    int GetMaximumTasksCount(Shr.TaskQueueType type);

    /// <summary>How long a shield holds that is raised now.</summary>
    long GetTotalShieldDurationSecs();
    /// <summary>In energy; 0 if it takes all that the obelisk can hold.</summary>
    int GetObeliskShieldCost();
    int GetObeliskRandomTeleportCost();

    Resp.ItemData? GetItem(string? itemId);
    IReadOnlyDictionary<string, Resp.ItemData> GetItems();
    UiRarity GetResourceRarity(UiResourceType type);

    IReadOnlyList<string> GetGuardianIds();
    bool GuardianExists(string? guardianId);
    Resp.GuardianData? GetStaticGuardianDataById(string? guardianId);
    bool IsHuntable(string guardianId);
    /// <param name="percentageSkill">One that adds a share; else one that adds an amount.</param>
    string FindGuardianSkillWithModifierTarget(UiModifierTarget target, bool percentageSkill);
    float GetElementalDeathFactor(UiGuardianElementalType element);
    /// <summary>The share of the fallen who rise again, 0..1.</summary>
    float GetNecromancyPercentage(OptionalOut<UiModifierSource>? boostSource = null);

    int GetHorizontalSectorCount();
    int GetVerticalSectorCount();
    Resp.MapSectorData? GetMapSectorData(int x, int y);
    int GetMaxBookmarkCount();

    Resp.VipLevelData? GetVipLevelData(int level);
    int GetVipMaxLevel();
    VipFeatures GetVipFeatures();
    /// <summary>Days count from 1. Those after the last one bring what it brings.</summary>
    long GetVipLoginStreakPoints(int day);

    int GetAllianceMaxLevel();
    /// <summary>Of the nearest level that there is.</summary>
    Resp.AllianceLevelData? GetAllianceLevelData(int level);
    /// <summary>In tiles.</summary>
    int GetAllianceTeleportRange();
    List<string>? GetAllianceShopUnlimitedItemIds();
    List<string>? GetAllianceShopSupplierItemsIds();
    int GetAllianceShopMinimumAllianceLevel();
    /// <summary>The last rank among donors that is rewarded; -1 if none is.</summary>
    int GetMaxAllianceDpDonationLeaderBoardRewardRank();
    List<Resp.Reward>? GetAllianceDpDonationLeaderBoardRewards(int rank);
    int GetAllianceDpDonationLeaderBoardMinScore();

    string? GetTutorialBlockId(int order);
    Resp.TutorialBlock? GetTutorialBlock(string blockId);
    int GetRatingRequiredStarsForStoreRedirection();
}
