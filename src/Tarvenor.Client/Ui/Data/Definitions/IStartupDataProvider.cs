using Tarvenor.Core;
using Tarvenor.Model.Vip;

namespace Tarvenor.Ui.Data.Definitions;

/// The game's definitions, with the player's bonuses where they change them. What is not defined answers none, 0 or an empty text.
public interface IStartupDataProvider
{
    /// A building task that ends within this time can be finished for free.
    long GetBuildingFreeSpeedUpDurationSecs(OptionalOut<UiModifierSource>? boostSource = null);
    /// With all queues that can be bought.
    int GetMaximumTasksCount(Shr.TaskQueueType type);

    /// How long a shield holds that is raised now.
    long GetTotalShieldDurationSecs();
    /// In energy; 0 if it takes all that the obelisk can hold.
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
    /// The share of the fallen who rise again, 0..1.
    float GetNecromancyPercentage(OptionalOut<UiModifierSource>? boostSource = null);

    int GetHorizontalSectorCount();
    int GetVerticalSectorCount();
    Resp.MapSectorData? GetMapSectorData(int x, int y);
    int GetMaxBookmarkCount();

    Resp.VipLevelData? GetVipLevelData(int level);
    int GetVipMaxLevel();
    VipFeatures GetVipFeatures();
    /// Days count from 1. Those after the last one bring what it brings.
    long GetVipLoginStreakPoints(int day);

    int GetAllianceMaxLevel();
    /// Of the nearest level that there is.
    Resp.AllianceLevelData? GetAllianceLevelData(int level);
    /// In tiles.
    int GetAllianceTeleportRange();
    List<string>? GetAllianceShopUnlimitedItemIds();
    List<string>? GetAllianceShopSupplierItemsIds();
    int GetAllianceShopMinimumAllianceLevel();
    /// The last rank among donors that is rewarded; -1 if none is.
    int GetMaxAllianceDpDonationLeaderBoardRewardRank();
    List<Resp.Reward>? GetAllianceDpDonationLeaderBoardRewards(int rank);
    int GetAllianceDpDonationLeaderBoardMinScore();

    string? GetTutorialBlockId(int order);
    Resp.TutorialBlock? GetTutorialBlock(string blockId);
    int GetRatingRequiredStarsForStoreRedirection();
}
