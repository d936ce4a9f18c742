namespace Tarvenor.Server.Core.Services;

/// The first part of the address that a service answers. The class is found by this.
[AttributeUsage(AttributeTargets.Class)]
public sealed class GameServiceAttribute(string name) : Attribute
{
    public string Name => name;
}
