using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// Stores the gifts of the list.
public sealed class AlliancesDataModelGiftsUpdateCommand : Command
{
    [Inject] public AllianceGiftsDataModel Model { get; set; }
    [Inject] public Resp.AllianceGifts AllianceGifts { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.SAVE) Model.UpdateGifts(AllianceGifts.gifts, dispatchAddedEvents: false);
    }
}
