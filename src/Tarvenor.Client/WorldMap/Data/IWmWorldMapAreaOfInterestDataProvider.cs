using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Finds things that cover several tiles by any of them.
public interface IWmWorldMapAreaOfInterestDataProvider<T> where T : AbstractWmAreaOfInterest
{
    T? GetMapBuilding(int globalX, int globalY);
    T? GetMapBuilding(IntVector2 globalCoordinates);
    /// It belongs to the player's alliance.
    bool IsAlly(T building);
    T? GetSelectedEntity();
}
