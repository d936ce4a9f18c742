using Tarvenor.Net;

namespace Tarvenor.Model.Cities;

/// <summary>The ship that brings a chest now and then.</summary>
public interface IVisitorService : IService
{
    Promise<Resp.VisitorReward> ClaimReward(long visitorId);
}
