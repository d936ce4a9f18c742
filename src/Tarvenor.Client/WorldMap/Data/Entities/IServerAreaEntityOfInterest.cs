using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>An entity that covers a rectangle of tiles.</summary>
public interface IServerAreaEntityOfInterest<TIndexType> : IServerEntityOfInterest<TIndexType>
{
    IntVector2 GetDimension();
}
