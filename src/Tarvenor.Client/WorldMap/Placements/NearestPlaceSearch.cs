using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Searches the tiles around a location, ring by ring, for places that allow a building.</summary>
public static class NearestPlaceSearch
{
    const int RINGS = 20;
    /// <summary>A ring that begins with so many finds is not searched any more.</summary>
    const int ENOUGH = 10;

    public static IntVector2 Find(IPlaceBuildingValidator validator, IntVector2 location, IntVector2 buildingDimensions, AllianceBuildingCategory category)
    {
        var free = new List<IntVector2>();
        for (int ring = 0; ring < RINGS && free.Count < ENOUGH; ring++)
            foreach (var offset in Ring(ring))
            {
                var place = location + offset;
                if (validator.Validate(category, new(place.x, place.y, buildingDimensions.x - 1, buildingDimensions.y - 1))) free.Add(place);
            }
        return free.Count == 0 ? location : free.MinBy(place => IntVector2.SqrDistance(place, location));
    }

    /// <summary>Each tile once. Of places at the same distance, the earlier one wins.</summary>
    static IEnumerable<IntVector2> Ring(int r)
    {
        for (int x = -r; x <= r; x++) yield return new(x, r);
        if (r == 0) yield break;
        for (int x = -r; x <= r; x++) yield return new(x, -r);
        for (int y = 1 - r; y < r; y++) yield return new(r, y);
        for (int y = 1 - r; y < r; y++) yield return new(-r, y);
    }
}
