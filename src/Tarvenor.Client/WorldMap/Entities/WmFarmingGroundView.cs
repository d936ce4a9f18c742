using Tarvenor.Ui.Data.Maps;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Shows farming grounds that still hold resources: with the occupier's plate, or with a level flag while they are free or selected.</summary>
public sealed class WmFarmingGroundView() : WmEntityView<MapDataFarmingGround>(WmEntityType.FarmingGround, EntityFlags.FarmingGround)
{
    [Inject] public IFarmingGroundDataProvider FarmingGroundDataProvider { get; set; }

    protected override void Decorate(MapDataFarmingGround ground, Vector3 position, bool isSelected)
    {
        if (ground.IsDepleted) ReleaseDecorations(ground.Position);
        else if (ground.IsOccupied && !isSelected) AddUnitMarker(ground.Position).Initialize(FarmingGroundDataProvider, ground, UnitMarkerPosition(position));
        else AddBuildingMarker(ground.Position).Initialize(FarmingGroundDataProvider, ground, BuildingMarkerPosition(position));
    }
}
