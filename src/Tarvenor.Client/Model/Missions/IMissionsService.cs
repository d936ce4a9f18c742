using Tarvenor.Net;

namespace Tarvenor.Model.Missions;

/// <summary>Claims the rewards of missions.</summary>
public interface IMissionsService : IService
{
    Promise<Resp.Mission> Claim(string missionId);
}
