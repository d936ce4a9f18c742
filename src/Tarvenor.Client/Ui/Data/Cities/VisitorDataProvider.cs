/*
 * Reads the visitor model afresh on each call and measures the wait against the server's clock.
 * Visitor and last reward may both be missing, and the numbers then fall back to 0 and the texts
 * to null.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Cities;

namespace Tarvenor.Ui.Data.Cities;

/// <summary>Reads who visits, and what the last visit brought.</summary>
public sealed class VisitorDataProvider : IVisitorDataProvider
{
    [Inject] public VisitorModel VisitorModel { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    Resp.Reward? Reward => VisitorModel.LastGrantedReward?.reward;

    /// <summary>
    /// A chest that is overdue gives 0, never a negative number, and so does a missing visitor; a 0
    /// alone does not prove that a chest waits.
    /// </summary>
    public int GetRemainingTime() => VisitorModel.Visitor is { } visitor ? (int)Math.Max(0, visitor.nextAvailableAt - ServerTime.CurrentTime) : 0;
    public long GetVisitorId() => VisitorModel.Visitor?.id ?? 0;
    public long GetRewardAmount() => Reward?.amount ?? 0;
    public string? GetRewardCategory() => Reward?.category;
    public string? GetRewardType() => Reward?.type;
    public string? GetNextChestType() => VisitorModel.NextChestType;
    public string? GetPreviousChestType() => VisitorModel.PreviousChestType;
}
