using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>Flies the camera to a tile; the flag shows it above the middle, to leave room for a card.</summary>
public sealed class WmCameraJumpTo2dPositionAnimatedSignal : Signal<IntVector2, WmGridPointType, bool>;
