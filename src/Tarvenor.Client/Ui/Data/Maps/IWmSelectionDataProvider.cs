using Tarvenor.Core;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>What the player has chosen on the world map, and what a tap on a tile would choose.</summary>
public interface IWmSelectionDataProvider
{
    WmEntityType GetSelectedEntityType();
    IntVector2 GetSelectedMapPosition();
    MarchTarget GetSelectedTarget();
    bool IsSelected(int x, int y);

    /// <summary>Where several things meet, a city comes first.</summary>
    AbstractWmPointOfInterest? GetEntity(int x, int y);
    bool HasEntity(int x, int y);
    /// <summary>`Tile` for a free one, `None` for one where nothing can stand.</summary>
    WmEntityType GetEntityTypeAt(int x, int y);
    /// <summary>Also true where the map is not loaded.</summary>
    bool IsBlocked(int x, int y);
}
