namespace Tarvenor.Server.Core.Storage;

/// Names the table in which rows of a class are kept.
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableAttribute(string name) : Attribute
{
    public string Name => name;
}
