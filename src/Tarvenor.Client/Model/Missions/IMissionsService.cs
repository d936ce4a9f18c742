using Tarvenor.Net;

namespace Tarvenor.Model.Missions;

/// Claims what missions bring.
public interface IMissionsService : IService
{
    Promise<Resp.Mission> Claim(string missionId);
}
