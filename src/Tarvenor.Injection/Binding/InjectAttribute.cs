namespace Tarvenor.Injection;

/// Marks a public property that is filled from outside, found by its type and, where there is one, its name.
[AttributeUsage(AttributeTargets.Property)]
public sealed class InjectAttribute(string? name = null) : Attribute
{
    public string? Name => name;
}
