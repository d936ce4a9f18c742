/*
 * Supplies the city records of an answer to the inherited merge, marks each city as allied or not,
 * and measures distances from the player's own city. It depends on PlayerCityModel for the id and
 * coordinates of that city.
 */
using Tarvenor.Core;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Data.Players;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The cities around the camera.</summary>
public sealed class WmCityDataModel : WmAbstractPointOfInterestModel<MapDataCity, Resp.MapCity>
{
    [Inject] public WmCityAddedSignal CityAddedSignal { get; set; }
    [Inject] public WmCityUpdatedSignal CityUpdatedSignal { get; set; }
    [Inject] public WmCityRemovedSignal CityRemovedSignal { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public MapDataCity? GetCity(int x, int y) => GetPointOfInterest(x, y);
    public MapDataCity? GetCity(IntVector2 position) => GetPointOfInterest(position);

    /// <summary>
    /// The player's own city is recognised by its id first, so it counts as allied whatever the
    /// alliance check says. A null city is not allied.
    /// </summary>
    public bool IsAllied(MapDataCity? city) => city != null && (city.Id == PlayerCityModel.PlayerCityId || PlayerDataProvider.IsAllied(city.AllianceId));

    /// <summary>The straight-line distance in tiles.</summary>
    public float GetDistanceFromPlayerCity(int x, int y) => IntVector2.Distance(PlayerCityModel.Coordinates, new(x, y));

    public override void Initialize(MapDataCity entity, Resp.MapCity message)
    {
        entity.Initialize(message, new(CityAddedSignal, CityUpdatedSignal, CityRemovedSignal));
        // Needs the id and alliance id that the line above has filled in. The flag is worked out
        // when a record arrives, while the method IsAllied answers for the moment of the call.
        entity.IsAllied = IsAllied(entity);
    }

    public override bool DoesObjectIntersect(WmRect rect, Resp.MapCity message) => rect.Intersects(WmUtils.ToTile(message.coordinates));

    protected override List<Resp.MapCity> GetRecords(Resp.Viewport viewport) => viewport.mapCities;
}
