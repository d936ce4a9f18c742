namespace Tarvenor.Engine;

/// Where a ray met something.
public readonly record struct Hit(Collider Collider, Vector3 Point, float Distance);
