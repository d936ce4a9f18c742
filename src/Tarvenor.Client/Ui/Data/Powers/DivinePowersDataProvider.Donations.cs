/*
 * Answers what an alliance power still needs in donations, which options a member has, what they
 * earn, and how long he has to wait before the next one. The figures come from the powers model
 * and the startup data, while the server's clock decides whether options and cooldowns still hold.
 * Whether research can start is left to GetDivinePowerState, which compares the donations with the
 * cost.
 */
using Tarvenor.Rules.Alliances;

namespace Tarvenor.Ui.Data.Powers;

/// <summary>What members give for the research of their alliance.</summary>
public sealed partial class DivinePowersDataProvider
{
    /// <summary>
    /// Invalid as the filter admits all groups of the alliance. A power that still lacks donations
    /// does not pass, because its state has no CanStartResearch.
    /// </summary>
    public bool CanStartResearchAllianceDivinePower(UiDivinePowerGroup groupFilter) =>
        AllianceDataProvider.HasPermission(UiAlliancePermission.StartDivinePowerResearch)
        && DivinePowers.Tree.All.Any(power => power.Group.IsOfAlliance() && (groupFilter == UiDivinePowerGroup.Invalid || groupFilter == power.Group)
            && DivinePowers.GetAllianceDivinePower(power.Id) != null && GetDivinePowerState(power.Id, power.Group).HasFlag(DivinePowerState.CanStartResearch));

    public bool IsFavourite(string id) => DivinePowers.GetAllianceDivinePower(id) is { favorite: true };
    public int GetCurrentDonation(string id) => DivinePowers.GetAllianceDivinePower(id)?.currentDonation ?? 0;
    public int GetDonationCost(out UiResourceType type, string id, int level, int costIndex) => Read(LevelOf(id, level)?.donationCosts, costIndex, out type);

    public int GetDonationOptionCount(string id, int level) =>
        DivinePowers.HasValidDonationOptions(id, level, ServerTime.CurrentTime) ? StartupData.GetAllianceDivinePowerDonationOptionCount() : 0;

    public bool GetDonationOption(string id, int level, int index, out UiResourceType resource, out int amount, out float factor)
    {
        var option = DivinePowers.GetDonationOption(id, level, index);
        // Only the first cost of an option is told. Without an option the amount is 0 and the
        // resource Invalid.
        amount = Read(option?.donationCosts, 0, out resource);
        factor = option?.rewardFactor ?? 0;
        return option != null;
    }

    public void GetDonationCooldown(out long endTime, out bool locked)
    {
        endTime = DivinePowers.DonationCooldown?.cooldownUntil ?? 0;
        // The lock in the data ends with its time: once the clock reaches endTime it no longer
        // counts, even if the flag is still set.
        locked = DivinePowers.DonationCooldown is { donationLocked: true } && ServerTime.CurrentTime < endTime;
    }

    public int GetDonationCooldownResetCost()
    {
        GetDonationCooldown(out long end, out bool locked);
        return locked ? DonationRules.PriceOfReset(end - ServerTime.CurrentTime, StartupData.GetResetDonationCooldownCostPerMinute()) : 0;
    }

    public IReadOnlyList<Resp.Reward>? GetPlayerDonationRewards(string id, int level) => RewardOf(id, level)?.playerRewards;
    public int GetAllianceXpGainFromDonation(string id, int level) => RewardOf(id, level)?.allianceExperience ?? 0;

    /// <summary>
    /// Levels count from 0 here but from 1 in the rewards, so level 2 looks for the reward with
    /// level 3.
    /// </summary>
    Resp.AllianceDivinePowerDonationReward? RewardOf(string id, int level) =>
        LevelOf(id, level) == null ? null : StartupData.GetDonationRewards().Find(reward => reward.divinePowerId == id && reward.divinePowerLevel == level + 1);
}
