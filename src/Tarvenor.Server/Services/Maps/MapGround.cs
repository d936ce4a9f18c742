using Tarvenor.Rules;
using Tarvenor.Server.Core;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Determines which tiles can be built on. The map file is loaded in the background while the server starts.</summary>
sealed class MapGround(ServerOptions options)
{
    static readonly Lazy<WorldTiles> s_plain = new(WorldTiles.Plain);

    readonly Task<WorldTiles> _tiles = Task.Run(() => options.ContentFolder == null ? s_plain.Value : WorldTiles.Load(options.ContentFolder));

    /// <summary>Raised by `ReportFault` with an exception that names the file.</summary>
    public event Action<Exception>? Failed;

    /// <summary>False if the map file is missing or damaged. In this case no tile is free, and the map stays as it was saved.</summary>
    public bool IsReadable
    {
        get
        {
            Task.WaitAny(_tiles);
            return _tiles.IsCompletedSuccessfully;
        }
    }

    public bool IsFree(Tile tile) => IsReadable && _tiles.Result.IsFree(tile.X, tile.Y);

    /// <summary>True if all tiles can be built on and have the same height.</summary>
    public bool IsFree(TileArea area) =>
        area.Tiles().All(tile => IsFree(tile) && _tiles.Result.HeightAt(tile.X, tile.Y) == _tiles.Result.HeightAt(area.MinX, area.MinY));

    public void ReportFault() => Failed?.Invoke(_tiles.Exception!.GetBaseException());
}
