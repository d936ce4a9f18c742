namespace Tarvenor.Rules;

/// <summary>The battleground of a throne-wars location is its footprint plus a margin on every side.</summary>
public static class Battlegrounds
{
    public static bool Contains(Resp.ThroneWarsLocationData location, int x, int y) =>
        location.coordinates is { } corner
        && IsWithin(x - corner.x, location.locationSizeX, location.battleGroundSize)
        && IsWithin(y - corner.y, location.locationSizeY, location.battleGroundSize);

    static bool IsWithin(int offset, int size, int margin) => offset >= -margin && offset < size + margin;
}
