namespace Tarvenor.Model.Rallies;

// STAND-IN(rallies): the service drops its answers and pushes, and most of its requests are missing.
/// Asks for rallies.
public sealed class RallyService() : ComingService("rally", typeof(Resp.RallyDetailList), typeof(Resp.RallyDetail), typeof(Resp.RallyInfo)), IRallyService
{
    [Inject] public RallyModel RallyModel { get; set; }

    public void RequestAllDetails()
    {
        if (RallyModel.GetRallyCount() > 0) SendRequest("list");
    }
}
