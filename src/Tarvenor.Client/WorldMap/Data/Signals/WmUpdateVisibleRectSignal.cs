using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The area whose entities the client keeps changed: the visible tiles plus a buffer.</summary>
public sealed class WmUpdateVisibleRectSignal : Signal<WmRect>;
