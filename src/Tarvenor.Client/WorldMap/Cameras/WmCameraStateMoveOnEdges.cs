namespace Tarvenor.WorldMap.Cameras;

/// <summary>The camera scrolls while the player drags an object towards an edge of the screen.</summary>
public sealed class WmCameraStateMoveOnEdges : WmCameraStateTouchBase<WmMoveCameraByEdgeNavigation>;
