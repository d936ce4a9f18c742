namespace Tarvenor.Engine;

/// <summary>The distances between a rectangle's edges and its content.</summary>
public readonly record struct Padding(float Left, float Right, float Top, float Bottom)
{
    public Padding(float all) : this(all, all, all, all) { }

    public float Sum(Axis axis) => axis == Axis.Horizontal ? Left + Right : Top + Bottom;
    public float Before(Axis axis) => axis == Axis.Horizontal ? Left : Top;
}
