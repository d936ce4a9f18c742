namespace Tarvenor.Server.Services.Maps;

/// <summary>Collects the changed positions of the map during a step, so that the players who see them can be notified.</summary>
sealed class MapChanges
{
    readonly List<TileArea> _areas = [];
    readonly List<(Tile From, Tile To)> _ways = [];

    public void Note(TileArea area) => _areas.Add(area);
    /// <summary>Records a march that has appeared, changed or disappeared on a straight path.</summary>
    public void Note(Tile from, Tile to) => _ways.Add((from, to));
    public bool AnyIn(TileArea area) => _areas.Exists(area.Intersects) || _ways.Exists(way => area.IsCrossedBy(way.From, way.To));

    public void Clear()
    {
        _areas.Clear();
        _ways.Clear();
    }
}
