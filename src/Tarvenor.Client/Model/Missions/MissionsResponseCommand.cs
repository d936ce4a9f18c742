using Tarvenor.Net;

namespace Tarvenor.Model.Missions;

/// Takes in a mission. One that is claimed is over.
public sealed class MissionsResponseCommand : Command
{
    [Inject] public Resp.Mission Mission { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public MissionsModel MissionsModel { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE || Mission.state == Resp.MissionState.CLAIMED) MissionsModel.Remove(Mission.id);
        else MissionsModel.Update(Mission);
    }
}
