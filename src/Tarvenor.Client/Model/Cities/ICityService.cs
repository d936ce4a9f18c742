using Tarvenor.Net;

namespace Tarvenor.Model.Cities;

/// <summary>The shield over the city, and short facts about cities of others.</summary>
public interface ICityService : IService
{
    Promise<Resp.MapCity> ActivateShield();
    Promise<Resp.MapCity> DeactivateShield();
    Promise<Resp.MinimalCityInfo> MinimalCityInfoRequest(long playerId);
}
