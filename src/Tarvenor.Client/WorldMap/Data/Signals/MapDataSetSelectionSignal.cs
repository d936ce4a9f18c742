using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Asks to select the entity of this kind on this tile; `Tile` selects bare ground.
public sealed class MapDataSetSelectionSignal : Signal<WmEntityType, IntVector2>;
