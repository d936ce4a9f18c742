namespace Tarvenor.Engine;

/// <summary>The order of a class's `OnLateFrame` among all components. Lower values run first; the default is 0.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class LateOrderAttribute(int order) : Attribute
{
    public int Order => order;
}
