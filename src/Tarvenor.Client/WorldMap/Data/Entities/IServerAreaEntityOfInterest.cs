using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// An entity that covers a rectangle of tiles.
public interface IServerAreaEntityOfInterest<TIndexType> : IServerEntityOfInterest<TIndexType>
{
    IntVector2 GetDimension();
}
