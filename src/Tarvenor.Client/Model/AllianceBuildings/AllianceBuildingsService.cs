namespace Tarvenor.Model.AllianceBuildings;

// STAND-IN(alliances): the service drops its answers and pushes, and most of its requests are missing.
/// Asks for buildings of alliances.
public sealed class AllianceBuildingsService() : ComingService(
    "alliance/building", typeof(Resp.AllianceBuildingInfoList), typeof(Resp.AllianceBuildingInfo), typeof(Resp.AllianceBuildingMarches)),
    IAllianceBuildingsService
{
    readonly Req.Placeable m_request = new();

    public Promise GetAllBuildings() => SendRequest("list");

    public Promise GetBuildingInfo(long allianceBuildingId)
    {
        m_request.id = allianceBuildingId;
        return SendRequest("info", m_request);
    }
}
