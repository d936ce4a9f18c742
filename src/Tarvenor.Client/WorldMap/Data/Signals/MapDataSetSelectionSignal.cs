using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to select the entity of this kind on this tile; `Tile` selects bare ground.</summary>
public sealed class MapDataSetSelectionSignal : Signal<WmEntityType, IntVector2>;
