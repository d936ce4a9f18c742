namespace Tarvenor.Model.Missions;

/// Claims what missions bring.
public interface IMissionsService
{
    Promise<Resp.Mission> Claim(string missionId);
}
