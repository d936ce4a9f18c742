namespace Tarvenor.Engine;

/// Place of a class among all that answer OnFrame: low first, 0 without the attribute.
[AttributeUsage(AttributeTargets.Class)]
public sealed class FrameOrderAttribute(int order) : Attribute
{
    public int Order => order;
}
