using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.Marches;

/// <summary>Asks the server how far marches are with their work. Views may ask whenever they lack it:
/// each question is sent at most once in five seconds.</summary>
public sealed class MarchLoadRequests
{
    const double RETRY_AFTER = 5;

    readonly Dictionary<(string Question, long Id), double> m_requestSentAt = [];

    [Inject] public IMarchService MarchService { get; set; }
    [Inject] public IDynamicMapDataService MapDataService { get; set; }
    [Inject] public IAllianceBuildingsService AllianceBuildingsService { get; set; }

    /// <summary>For the march of any player that gathers on this ground.</summary>
    public void RequestOccupier(long farmingGroundId)
    {
        if (MayAsk("occupier", farmingGroundId)) MarchService.Info(0, farmingGroundId);
    }

    /// <summary>For a march, and for the ground on which it gathers.</summary>
    public void RequestMarch(long marchId, long farmingGroundId)
    {
        if (!MayAsk("march", marchId)) return;
        MapDataService.GetFarmingGroundInfo(farmingGroundId);
        MarchService.Info(marchId, 0);
    }

    /// <summary>For the state of a building at which a march works.</summary>
    public void RequestAllianceBuilding(long buildingId)
    {
        if (MayAsk("building", buildingId)) AllianceBuildingsService.GetBuildingInfo(buildingId);
    }

    bool MayAsk(string question, long id)
    {
        if (id < 1 || m_requestSentAt.TryGetValue((question, id), out double sentAt) && Time.Now - sentAt < RETRY_AFTER) return false;
        m_requestSentAt[(question, id)] = Time.Now;
        return true;
    }
}
