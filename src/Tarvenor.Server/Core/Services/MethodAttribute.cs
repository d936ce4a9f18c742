namespace Tarvenor.Server.Core.Services;

/// The last part of the address. The method takes any of: the player, a request message, the pushes of this change, form fields.
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class MethodAttribute(string name) : Attribute
{
    public string Name => name;
}
