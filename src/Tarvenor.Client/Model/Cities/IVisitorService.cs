using Tarvenor.Net;

namespace Tarvenor.Model.Cities;

/// The ship that brings a chest now and then.
public interface IVisitorService : IService
{
    Promise<Resp.VisitorReward> ClaimReward(long visitorId);
}
