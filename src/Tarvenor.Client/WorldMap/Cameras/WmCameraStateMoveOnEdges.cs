namespace Tarvenor.WorldMap.Cameras;

/// The camera scrolls while the player drags an object towards an edge of the screen.
public sealed class WmCameraStateMoveOnEdges : WmCameraStateTouchBase<WmMoveCameraByEdgeNavigation>;
