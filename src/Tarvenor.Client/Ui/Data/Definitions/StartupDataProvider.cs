/*
 * Forwards questions about the game's definitions to the startup data model, mostly unchanged.
 * Three answers first pass through the modifier provider, so that they include the player's
 * bonuses: the free speed-up time, the shield's duration and the share raised by necromancy. Those
 * three can change during play as bonuses do, so callers should ask again and not keep them.
 * Everything else comes straight from the model, including what it answers for unknown ids.
 */
using Tarvenor.Core;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Definitions;

/// <summary>Reads the definitions.</summary>
public sealed class StartupDataProvider : IStartupDataProvider
{
    [Inject] public StartupDataModel StartupData { get; set; }
    /// <summary>
    /// Needed just for the three values that bonuses change; the model itself is asked for the base
    /// values.
    /// </summary>
    [Inject] public IModifierDataProvider Modifiers { get; set; }

    /// <summary>
    /// The base time is read first and then modified. The optional boostSource is handed on to the
    /// modifier provider, which alone may fill it here.
    /// </summary>
    public long GetBuildingFreeSpeedUpDurationSecs(OptionalOut<UiModifierSource>? boostSource = null) =>
        Modifiers.ApplyModifiersLong(StartupData.GetFreeSpeedUpDurationSecs(), UiModifierTarget.FreeSpeedUpTime, boostSource);
    public int GetMaximumTasksCount(Shr.TaskQueueType type) => StartupData.GetMaximumTasksCount(type);

    /// <summary>
    /// ObeliskDataProvider narrows this to int, so the modified duration has to stay within that
    /// range.
    /// </summary>
    public long GetTotalShieldDurationSecs() => Modifiers.ApplyModifiersLong(StartupData.GetTotalShieldDuration(), UiModifierTarget.ShieldDuration);
    /// <summary>
    /// Passes a 0 on as it is. ObeliskDataProvider turns it into the full capacity; anyone who
    /// reads the cost here has to do that too. The same goes for the teleport's cost below.
    /// </summary>
    public int GetObeliskShieldCost() => StartupData.GetObeliskShieldCost();
    public int GetObeliskRandomTeleportCost() => StartupData.GetObeliskRandomTeleportCost();

    public Resp.ItemData? GetItem(string? itemId) => StartupData.GetItem(itemId);
    public IReadOnlyDictionary<string, Resp.ItemData> GetItems() => StartupData.GetItems();
    public UiRarity GetResourceRarity(UiResourceType type) => StartupData.GetResourceRarity(type);

    public IReadOnlyList<string> GetGuardianIds() => StartupData.GetGuardianIds();
    public bool GuardianExists(string? guardianId) => StartupData.GuardianExists(guardianId);
    /// <summary>
    /// The id serves as the name by which the model looks guardians up.
    /// </summary>
    public Resp.GuardianData? GetStaticGuardianDataById(string? guardianId) => StartupData.GetStaticGuardianDataByName(guardianId);
    /// <summary>
    /// The pattern fails on null, so an unknown guardian counts as not huntable, just like one that
    /// is flagged notHuntable.
    /// </summary>
    public bool IsHuntable(string guardianId) => GetStaticGuardianDataById(guardianId) is { notHuntable: false };
    public string FindGuardianSkillWithModifierTarget(UiModifierTarget target, bool percentageSkill) =>
        StartupData.FindGuardianSkillWithModifierTarget(target, percentageSkill);
    public float GetElementalDeathFactor(UiGuardianElementalType element) => StartupData.GetElementalDeathFactor(element);
    /// <summary>
    /// Capped after the bonuses, since it is a share: a base of 0.5 that bonuses raise to 1.2
    /// answers 1. There is no lower bound here.
    /// </summary>
    public float GetNecromancyPercentage(OptionalOut<UiModifierSource>? boostSource = null) =>
        Math.Min(1, (float)Modifiers.ApplyModifiersDouble(StartupData.GetBaseNecromancyPercentage(), UiModifierTarget.ZombismRatio, source: boostSource));

    public int GetHorizontalSectorCount() => StartupData.HorizontalSectorCount;
    public int GetVerticalSectorCount() => StartupData.VerticalSectorCount;
    public Resp.MapSectorData? GetMapSectorData(int x, int y) => StartupData.GetMapSectorData(x, y);
    public int GetMaxBookmarkCount() => StartupData.MaxBookmarksCount;

    public Resp.VipLevelData? GetVipLevelData(int level) => StartupData.GetVipLevelData(level);
    public int GetVipMaxLevel() => StartupData.VipMaxLevel;
    public VipFeatures GetVipFeatures() => StartupData.VipFeatures;
    /// <summary>
    /// The day goes to the model unshifted, so callers count from 1 and must not pass an index that
    /// starts at 0.
    /// </summary>
    public long GetVipLoginStreakPoints(int day) => StartupData.GetVipLoginStreakPoints(day);

    public int GetAllianceMaxLevel() => StartupData.GetAllianceMaxLevel();
    public Resp.AllianceLevelData? GetAllianceLevelData(int level) => StartupData.GetAllianceLevelData(level);
    public int GetAllianceTeleportRange() => StartupData.GetAllianceTeleportRange();
    public List<string>? GetAllianceShopUnlimitedItemIds() => StartupData.GetAllianceShopUnlimitedItemIds();
    public List<string>? GetAllianceShopSupplierItemsIds() => StartupData.GetAllianceShopSupplierItemsIds();
    public int GetAllianceShopMinimumAllianceLevel() => StartupData.GetAllianceShopMinimumAllianceLevel();
    /// <summary>
    /// The rank comes from a property of the model and limits which ranks are worth passing to the
    /// method for rewards below.
    /// </summary>
    public int GetMaxAllianceDpDonationLeaderBoardRewardRank() => StartupData.MaxAllianceLeaderBoardRewardRank;
    public List<Resp.Reward>? GetAllianceDpDonationLeaderBoardRewards(int rank) => StartupData.GetAllianceDpDonationLeaderBoardRewards(rank);
    public int GetAllianceDpDonationLeaderBoardMinScore() => StartupData.AllianceLeaderBoardMinScore;

    public string? GetTutorialBlockId(int order) => StartupData.GetTutorialBlockId(order);
    public Resp.TutorialBlock? GetTutorialBlock(string blockId) => StartupData.GetTutorialBlock(blockId);
    public int GetRatingRequiredStarsForStoreRedirection() => StartupData.GetRatingRequiredStarsForStoreRedirection();
}
