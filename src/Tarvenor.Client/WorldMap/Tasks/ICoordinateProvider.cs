using Tarvenor.Core;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>A task that finds out a tile for the tasks that follow it.</summary>
public interface ICoordinateProvider
{
    IntVector2 Coordinates { get; }
}
