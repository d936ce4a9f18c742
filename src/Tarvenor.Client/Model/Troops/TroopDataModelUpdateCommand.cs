using Tarvenor.Net;

namespace Tarvenor.Model.Troops;

/// Takes in what the server says about a kind of troop.
public sealed class TroopDataModelUpdateCommand : Command
{
    [Inject] public Resp.Troop Troop { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public TroopDataModel TroopDataModel { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) TroopDataModel.Remove(Troop);
        else TroopDataModel.Update(Troop);
    }
}
