namespace Tarvenor.Server.Core.Storage;

/// <summary>The name of the table for rows of a class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableAttribute(string name) : Attribute
{
    public string Name => name;
}
