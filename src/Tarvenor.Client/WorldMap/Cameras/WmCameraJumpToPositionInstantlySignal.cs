using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Puts the camera over a tile at once. The flags: show it above the middle; keep the distance.</summary>
public sealed class WmCameraJumpToPositionInstantlySignal : Signal<IntVector2, WmGridPointType, bool, bool>;
