/*
 * Lists a report's goods and rewards by index, for callers that ask for the count first and then
 * for one place after another. Each call looks the report up again. An index outside the list, or
 * a report without contents, gives a neutral value and does not throw.
 */
namespace Tarvenor.Ui.Data.Reports;

// What was won, gathered or left behind.
public sealed partial class ReportDataProvider
{
    static readonly IReadOnlyList<Shr.ResourceItem> s_noResources = [];
    static readonly IReadOnlyList<Resp.Reward> s_noRewards = [];

    /// <summary>Reports without a gain may still tell what is left.</summary>
    public int GetResourceTypeCount(long reportId) => GetShownResources(reportId).Count;
    public UiResourceType GetResourceType(long reportId, int index) =>
        GetShownResources(reportId).ElementAtOrDefault(index) is { } item ? GetResource(item.resourceName) : UiResourceType.Invalid;

    /// <summary>
    /// Reads the gain alone, whereas type and count may come from what is left. For a report that
    /// shows only leftovers this is 0, and GetResourceAmountLeft has the number.
    /// </summary>
    public int GetResourceAmount(long reportId, int index) => Cut(GetReportData(reportId)?.GetResources().ElementAtOrDefault(index)?.amount ?? 0);
    /// <summary>
    /// -1 means that the report does not say, 0 that nothing is left.
    /// </summary>
    public long GetResourceAmountLeft(long reportId, int index) => GetReportData(reportId)?.GetResourcesLeft().ElementAtOrDefault(index)?.amount ?? -1;

    public bool AreResourcesEstimated(long reportId) => Body(reportId)?.spyReport?.resources?.tolerance > 0;

    public int GetRewardTypeCount(long id) => GetRewards(id).Count;
    public bool CanClaimRewards(long id) => false;

    public bool GetReward(long id, int index, out string? category, out string? type, out int amount)
    {
        var reward = GetRewards(id).ElementAtOrDefault(index);
        (category, type, amount) = (reward?.category, reward?.type, Cut(reward?.amount ?? 0));
        return reward != null;
    }

    public bool GetShrineInformation(long reportId, out ReportShrine shrine)
    {
        shrine = default;
        return GetReportData(reportId)?.GetShrineInfo(ref shrine) ?? false;
    }

    /// <summary>
    /// A plain cast would wrap around: 3,000,000,000 becomes 2,147,483,647 here and not a negative
    /// number.
    /// </summary>
    static int Cut(long amount) => (int)Math.Clamp(amount, int.MinValue, int.MaxValue);

    IReadOnlyList<Resp.Reward> GetRewards(long id) => GetReportData(id)?.GetRewards() ?? s_noRewards;

    IReadOnlyList<Shr.ResourceItem> GetShownResources(long id)
    {
        if (GetReportData(id) is not { } data) return s_noResources;
        return data.GetResources() is { Count: > 0 } gained ? gained : data.GetResourcesLeft();
    }
}
