namespace Tarvenor.Engine;

/// <summary>Marks a member that builders set and that clones copy. All other members of a clone keep the values from the constructor.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute : Attribute;
