/*
 * Selects X or Y of a vector by axis, so that one layout routine can serve both passes.
 */
namespace Tarvenor.Engine;

public enum Axis
{
    Horizontal,
    Vertical,
}

static class Axes
{
    internal static float Along(this Vector2 v, Axis axis) => axis == Axis.Horizontal ? v.X : v.Y;
    internal static Vector2 WithAlong(this Vector2 v, Axis axis, float value) => axis == Axis.Horizontal ? v with { X = value } : v with { Y = value };
}
