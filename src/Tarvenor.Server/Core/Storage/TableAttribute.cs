namespace Tarvenor.Server.Core.Storage;

/// The name of the table for rows of a class.
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableAttribute(string name) : Attribute
{
    public string Name => name;
}
