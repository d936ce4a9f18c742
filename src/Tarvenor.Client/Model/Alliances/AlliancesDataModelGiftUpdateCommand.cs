namespace Tarvenor.Model.Alliances;

/// <summary>Stores a gift that is new or has changed. The server deletes gifts that are claimed.</summary>
public sealed class AlliancesDataModelGiftUpdateCommand : ServerChangeCommand
{
    [Inject] public AllianceGiftsDataModel Model { get; set; }
    [Inject] public Resp.AllianceGift AllianceGift { get; set; }

    protected override void Save() => Model.UpdateGift(AllianceGift);
    protected override void Delete() => Model.GiftClaimed(AllianceGift);
}
