using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// The area whose entities the client keeps changed: the visible tiles plus a buffer.
public sealed class WmUpdateVisibleRectSignal : Signal<WmRect>;
