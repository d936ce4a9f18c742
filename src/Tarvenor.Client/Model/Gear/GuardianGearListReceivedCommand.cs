using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// Replaces the inventory of gear, or deletes the listed pieces.
public sealed class GuardianGearListReceivedCommand : Command
{
    [Inject] public Resp.GuardianGearList List { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public GuardianGearDataModel Model { get; set; }

    public override void Execute()
    {
        if (List.isEmpty) return;
        if (ActionType == ServerActionType.DELETE) Records.Apply(this, List.gear, Model.DeleteGear);
        else Model.SetUnequippedGearList(List);
    }
}
