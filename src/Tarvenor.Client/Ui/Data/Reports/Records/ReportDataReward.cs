/*
 * Hands out the rewards listed in a gift report.
 */
namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>A gift.</summary>
public sealed class ReportDataReward : ReportDataT<Shr.RewardReport>
{
    public override IReadOnlyList<Resp.Reward> GetRewards() => Data.reward;
}
