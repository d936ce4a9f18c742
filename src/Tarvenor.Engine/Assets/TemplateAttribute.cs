namespace Tarvenor.Engine;

/// Names the template that a class builds. A path that ends in '*' serves every entry that begins so.
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path => path;
}
