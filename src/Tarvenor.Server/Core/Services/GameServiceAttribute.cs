namespace Tarvenor.Server.Core.Services;

/// The first part of a service's address. Classes with this attribute are registered automatically.
[AttributeUsage(AttributeTargets.Class)]
public sealed class GameServiceAttribute(string name) : Attribute
{
    public string Name => name;
}
