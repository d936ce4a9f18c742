namespace Tarvenor.Model.Marches;

// STAND-IN(marches): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of marches.
public sealed class MarchService() : ComingService("march", typeof(Resp.March), typeof(Resp.ExtendedMarch)), IMarchService
{
    public Promise RecallMarch(long marchId) => SendRequest("recall", new Req.MarchRecallRequest { id = marchId });
}
