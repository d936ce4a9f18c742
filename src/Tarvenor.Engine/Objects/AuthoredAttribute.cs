namespace Tarvenor.Engine;

/// Marks a field that a builder sets and that a copy takes over. All other fields of a copy start as the constructor leaves them.
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute : Attribute;
