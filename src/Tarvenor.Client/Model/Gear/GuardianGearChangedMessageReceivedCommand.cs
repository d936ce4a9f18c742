using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// Stores or deletes one piece of gear.
public sealed class GuardianGearChangedMessageReceivedCommand : Command
{
    [Inject] public Resp.GuardianGear Gear { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public GuardianGearDataModel Model { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Model.DeleteGear(Gear);
        else Model.UpdateGear(Gear);
    }
}
