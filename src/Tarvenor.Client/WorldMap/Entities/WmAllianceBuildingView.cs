using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// Shows alliance buildings that are not demolished, each with a plate that carries its state.
public sealed class WmAllianceBuildingView() : WmAreaView<MapDataAllianceBuilding>(WmEntityType.AllianceBuilding, EntityFlags.AllianceBuilding)
{
    protected override void Decorate(MapDataAllianceBuilding building, Vector3 position, bool isSelected)
    {
        if (!building.ShouldRender()) ReleaseDecorations(building.Position);
        else AddUnitMarker(building.Position).Initialize(building, UnitMarkerPosition(building, position), PlayerDataProvider.GetAllianceId());
    }
}
