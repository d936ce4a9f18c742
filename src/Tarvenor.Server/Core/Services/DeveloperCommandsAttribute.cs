namespace Tarvenor.Server.Core.Services;

/// <summary>Marks a class whose `[Method]`s are developer commands. Clients reach them only on a server in developer mode;
/// tests use `LocalServer.Developer`.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DeveloperCommandsAttribute(string service = DeveloperCommandsAttribute.ADMIN_SERVICE) : Attribute
{
    public const string ADMIN_SERVICE = "game/api";

    public string Service => service;
}
