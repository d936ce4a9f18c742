namespace Tarvenor.Server.Services.Maps;

/// Collects where the map changed during a step, until the players who look there have been told.
sealed class MapChanges
{
    readonly List<TileArea> _areas = [];
    readonly List<(Tile From, Tile To)> _ways = [];

    public void Note(TileArea area) => _areas.Add(area);
    /// A march has appeared on a straight way, changed there or gone.
    public void Note(Tile from, Tile to) => _ways.Add((from, to));
    public bool AnyIn(TileArea area) => _areas.Exists(area.Intersects) || _ways.Exists(way => area.IsCrossedBy(way.From, way.To));

    public void Clear()
    {
        _areas.Clear();
        _ways.Clear();
    }
}
