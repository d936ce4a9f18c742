using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Shows the throne, with a plate that names the alliance which holds it.</summary>
public sealed class WmThroneWarsLocationView() : WmAreaView<MapDataThroneWarsLocation>(WmEntityType.ThroneWarsLocation, EntityFlags.ThroneWarsLocation)
{
    protected override void Decorate(MapDataThroneWarsLocation location, Vector3 position, bool isSelected) =>
        AddUnitMarker(location.Position).Initialize(location, UnitMarkerPosition(location, position), PlayerDataProvider.GetAllianceId());
}
