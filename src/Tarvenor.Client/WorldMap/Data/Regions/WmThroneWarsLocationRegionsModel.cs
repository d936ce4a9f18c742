using Tarvenor.Model;

namespace Tarvenor.WorldMap.Data;

/// The battlegrounds of the throne-wars locations around the camera.
public sealed class WmThroneWarsLocationRegionsModel : BaseWmRegionsModel
{
    [Inject] public WmThroneWarsLocationRegionsChangedSignal WmThroneWarsLocationRegionsChangedSignal { get; set; }

    public override RegionType GetTerritoryType() => RegionType.ThroneWarsBattleground;

    public void SetThroneWarsLocationBuildings(List<Resp.MapThroneWarsLocation> locations, bool clear)
    {
        if (clear) ClearBuildings();
        Records.Apply(this, locations, location =>
            SetBuilding(location.id, ownerId: 0, [(WmUtils.ToArea(location.battlegroundLowerLeftCoordinate, location.battlegroundUpperRightCoordinate), 0)]));
        RecalculateRegions();
        WmThroneWarsLocationRegionsChangedSignal.Dispatch();
    }
}
