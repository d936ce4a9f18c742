using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Finds things that cover several tiles by any of them.</summary>
public interface IWmWorldMapAreaOfInterestDataProvider<T> where T : AbstractWmAreaOfInterest
{
    T? GetMapBuilding(int globalX, int globalY);
    T? GetMapBuilding(IntVector2 globalCoordinates);
    /// <summary>It belongs to the player's alliance.</summary>
    bool IsAlly(T building);
    T? GetSelectedEntity();
}
