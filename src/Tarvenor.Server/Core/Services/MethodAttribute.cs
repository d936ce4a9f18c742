namespace Tarvenor.Server.Core.Services;

/// The last part of the address. The method can take any of: the player's id, a request message, the push queue, form fields.
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class MethodAttribute(string name) : Attribute
{
    public string Name => name;
}
