namespace Tarvenor.Engine;

/// <summary>The name of the scene that a class builds.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SceneBuilderAttribute(string name) : Attribute
{
    public string Name => name;
}
