using Tarvenor.Ui.Data.Alliances;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Shows alliance buildings that are not demolished, each with a plate that carries its state.</summary>
public sealed class WmAllianceBuildingView() : WmAreaView<MapDataAllianceBuilding>(WmEntityType.AllianceBuilding, EntityFlags.AllianceBuilding)
{
    [Inject] public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }

    protected override void Decorate(MapDataAllianceBuilding building, Vector3 position, bool isSelected)
    {
        var plate = AddUnitMarker(building.Position);
        plate.Initialize(AllianceBuildingsDataProvider, building, UnitMarkerPosition(building, position), PlayerDataProvider.GetAllianceId());
    }
}
