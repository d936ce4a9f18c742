namespace Tarvenor.Engine;

/// The path of the template that a class builds. A path that ends with '*' matches all entries with that prefix.
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}
