namespace Tarvenor.Model.Alliances;

/// <summary>Adds its contents to a gift that was claimed.</summary>
public sealed class AllianceDataModelGiftRewardReceivedCommand : Command
{
    [Inject] public AllianceGiftsDataModel Model { get; set; }
    [Inject] public Resp.AllianceGiftReward GiftReward { get; set; }

    public override void Execute() => Model.SetClaimedGiftReward(GiftReward);
}
