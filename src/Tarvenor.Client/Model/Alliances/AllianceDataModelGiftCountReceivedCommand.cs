namespace Tarvenor.Model.Alliances;

/// Drops the loaded gifts if the server counts other ones.
public sealed class AllianceDataModelGiftCountReceivedCommand : Command
{
    [Inject] public AllianceGiftsDataModel Model { get; set; }
    [Inject] public Resp.AllianceGiftCount GiftCount { get; set; }

    public override void Execute()
    {
        if (Model.ExpiredGiftsCount == GiftCount.expired && Model.GetTotalGiftCount() == GiftCount.open + GiftCount.expired) return;
        Model.Initialize(GiftCount.open, GiftCount.expired);
    }
}
