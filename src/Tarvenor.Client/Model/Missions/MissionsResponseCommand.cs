namespace Tarvenor.Model.Missions;

/// <summary>Stores or removes a mission. The server also sends claimed missions, which are over.</summary>
public sealed class MissionsResponseCommand : ServerChangeCommand
{
    [Inject] public Resp.Mission Mission { get; set; }
    [Inject] public MissionsModel MissionsModel { get; set; }

    protected override void Save()
    {
        if (Mission.state == Resp.MissionState.CLAIMED) Delete();
        else MissionsModel.Update(Mission);
    }

    protected override void Delete() => MissionsModel.Remove(Mission.id);
}
