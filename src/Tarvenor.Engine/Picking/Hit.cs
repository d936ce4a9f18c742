namespace Tarvenor.Engine;

/// <summary>The result of a raycast.</summary>
public readonly record struct Hit(Collider Collider, Vector3 Point, float Distance);
