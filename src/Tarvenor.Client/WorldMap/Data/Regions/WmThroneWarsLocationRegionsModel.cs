using Tarvenor.Model;

namespace Tarvenor.WorldMap.Data;

/// <summary>The battlegrounds of the throne-wars locations around the camera. In the middle of each is ground that stays free:
/// no city can move there.</summary>
public sealed class WmThroneWarsLocationRegionsModel : BaseWmRegionsModel
{
    /// <summary>Take the place of an alliance as the owners of these grounds.</summary>
    public const int Battleground = 0, ReservedGround = 1;

    [Inject] public WmThroneWarsLocationRegionsChangedSignal WmThroneWarsLocationRegionsChangedSignal { get; set; }

    public override RegionType GetTerritoryType() => RegionType.ThroneWarsBattleground;

    public bool IsReserved(int x, int y) => GetRegionAtCoordinate(x, y)?.m_objectWithRegion.OwnerId == ReservedGround;

    public void SetThroneWarsLocationBuildings(List<Resp.MapThroneWarsLocation> locations, bool clear)
    {
        if (clear) ClearBuildings();
        Records.Apply(this, locations, location =>
        {
            SetBuilding(location.id, Battleground, [(WmUtils.ToArea(location.battlegroundLowerLeftCoordinate, location.battlegroundUpperRightCoordinate), 0)]);
            if (location.deadzoneLowerLeftCoordinate == null) return;
            SetBuilding(-location.id, ReservedGround, [(WmUtils.ToArea(location.deadzoneLowerLeftCoordinate, location.deadzoneUpperRightCoordinate), -1)]);
        });
        RecalculateRegions();
        WmThroneWarsLocationRegionsChangedSignal.Dispatch();
    }
}
