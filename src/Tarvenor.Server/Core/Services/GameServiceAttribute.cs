namespace Tarvenor.Server.Core.Services;

/// <summary>The first part of a service's address. Classes with this attribute are registered automatically.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class GameServiceAttribute(string name) : Attribute
{
    public string Name => name;
}
