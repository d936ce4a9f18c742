using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>The troops of the march with this id start (true) or stop (false) attacking this tile.</summary>
public sealed class WmTroopsAttackingSignal : Signal<long, IntVector2, bool>;
