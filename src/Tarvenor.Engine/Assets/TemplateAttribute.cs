namespace Tarvenor.Engine;

/// <summary>The path of the template that a class builds. A path that ends with '*' matches all entries with that prefix.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}
