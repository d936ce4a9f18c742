namespace Tarvenor.Engine;

/// Place of a class among all that answer OnLateFrame: low first, 0 without the attribute.
[AttributeUsage(AttributeTargets.Class)]
public sealed class LateOrderAttribute(int order) : Attribute
{
    public int Order => order;
}
