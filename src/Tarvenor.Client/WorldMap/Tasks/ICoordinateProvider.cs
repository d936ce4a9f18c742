using Tarvenor.Core;

namespace Tarvenor.WorldMap.Tasks;

/// A task that finds out a tile for the tasks that follow it.
public interface ICoordinateProvider
{
    IntVector2 Coordinates { get; }
}
