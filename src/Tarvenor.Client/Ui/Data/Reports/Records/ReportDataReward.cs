namespace Tarvenor.Ui.Data.Reports.Records;

/// A gift.
public sealed class ReportDataReward : ReportDataT<Shr.RewardReport>
{
    public override IReadOnlyList<Resp.Reward> GetRewards() => Data.reward;
}
