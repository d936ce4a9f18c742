using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Cameras;

/// Puts the camera over a tile at once. The flags: show it above the middle; keep the distance.
public sealed class WmCameraJumpToPositionInstantlySignal : Signal<IntVector2, WmGridPointType, bool, bool>;
