using Tarvenor.Net;

namespace Tarvenor.Model.Missions;

/// Claims the rewards of missions.
public interface IMissionsService : IService
{
    Promise<Resp.Mission> Claim(string missionId);
}
