using Tarvenor.Core;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// What the player has chosen on the world map, and what a tap on a tile would choose.
public interface IWmSelectionDataProvider
{
    WmEntityType GetSelectedEntityType();
    IntVector2 GetSelectedMapPosition();
    MarchTarget GetSelectedTarget();
    bool IsSelected(int x, int y);

    /// Where several things meet, a city comes first.
    AbstractWmPointOfInterest? GetEntity(int x, int y);
    bool HasEntity(int x, int y);
    /// `Tile` for a free one, `None` for one where nothing can stand.
    WmEntityType GetEntityTypeAt(int x, int y);
    /// Also true where the map is not loaded.
    bool IsBlocked(int x, int y);
}
