namespace Tarvenor.Model.Cities;

/// The ship that brings a chest now and then.
public interface IVisitorService
{
    Promise<Resp.VisitorReward> ClaimReward(long visitorId);
}
