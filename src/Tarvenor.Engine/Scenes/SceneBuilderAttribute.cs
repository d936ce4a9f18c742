namespace Tarvenor.Engine;

/// The name of the scene that a class builds.
[AttributeUsage(AttributeTargets.Class)]
public sealed class SceneBuilderAttribute(string name) : Attribute
{
    public string Name => name;
}
