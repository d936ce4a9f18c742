namespace Tarvenor.WorldMap.Data;

/// <summary>Looks up entities of one kind by tile, for callers that do not know the kind's class.</summary>
public interface IEntityProvider
{
    bool HasPointOfInterest(int x, int y);
    AbstractWmPointOfInterest? GetEntity(int x, int y);
}
