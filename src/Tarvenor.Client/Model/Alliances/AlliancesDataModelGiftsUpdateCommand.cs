/*
 * On a save, hands the whole list to the gifts model with dispatchAddedEvents off, unlike the
 * command for one gift.
 */
namespace Tarvenor.Model.Alliances;

/// <summary>Stores the gifts of the list.</summary>
public sealed class AlliancesDataModelGiftsUpdateCommand : ServerChangeCommand
{
    [Inject] public AllianceGiftsDataModel Model { get; set; }
    [Inject] public Resp.AllianceGifts AllianceGifts { get; set; }

    protected override void Save() => Model.UpdateGifts(AllianceGifts.gifts, dispatchAddedEvents: false);
}
