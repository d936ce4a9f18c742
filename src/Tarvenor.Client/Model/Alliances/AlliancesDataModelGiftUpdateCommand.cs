using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// Stores a gift that is new or has changed. The server deletes gifts that are claimed.
public sealed class AlliancesDataModelGiftUpdateCommand : Command
{
    [Inject] public AllianceGiftsDataModel Model { get; set; }
    [Inject] public Resp.AllianceGift AllianceGift { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.SAVE) Model.UpdateGift(AllianceGift);
        else if (ActionType == ServerActionType.DELETE) Model.GiftClaimed(AllianceGift);
    }
}
