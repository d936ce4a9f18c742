namespace Tarvenor.Injection;

/// <summary>Marks a public property for injection by its type and optional name.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class InjectAttribute(string? name = null) : Attribute
{
    public string? Name => name;
}
