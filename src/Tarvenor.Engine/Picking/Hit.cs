namespace Tarvenor.Engine;

/// The result of a raycast.
public readonly record struct Hit(Collider Collider, Vector3 Point, float Distance);
