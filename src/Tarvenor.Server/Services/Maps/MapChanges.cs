namespace Tarvenor.Server.Services.Maps;

/// Collects where the map changed during a step, until the players who look there have been told.
sealed class MapChanges
{
    readonly List<TileArea> _areas = [];

    public void Note(TileArea area) => _areas.Add(area);
    public bool AnyIn(TileArea area) => _areas.Exists(area.Intersects);
    public void Clear() => _areas.Clear();
}
