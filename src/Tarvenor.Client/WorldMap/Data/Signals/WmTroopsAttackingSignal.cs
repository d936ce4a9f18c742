using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// The troops of the march with this id start (true) or stop (false) attacking this tile.
public sealed class WmTroopsAttackingSignal : Signal<long, IntVector2, bool>;
