using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// Shows the throne, with a plate that names the alliance which holds it.
public sealed class WmThroneWarsLocationView() : WmAreaView<MapDataThroneWarsLocation>(WmEntityType.ThroneWarsLocation, EntityFlags.ThroneWarsLocation)
{
    /// Scrolling neither adds nor removes the plate: the throne has one only if it was in view when the server reported it.
    public override void EnableMarker(int globalX, int globalZ, bool enable) { }

    public override void Update(MapDataThroneWarsLocation location, bool isSelected, bool updateRenderable)
    {
        if (updateRenderable && HasPointOfInterest(location.Position)) UpdatePointOfInterest(location.Position);
        if (GetUnitMarker(location.Position) != null) RefreshDecorations(location, isSelected);
    }

    protected override void Decorate(MapDataThroneWarsLocation location, Vector3 position, bool isSelected) =>
        AddUnitMarker(location.Position).Initialize(location, UnitMarkerPosition(location, position), PlayerDataProvider.GetAllianceId());
}
