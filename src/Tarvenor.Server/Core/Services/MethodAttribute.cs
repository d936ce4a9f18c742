namespace Tarvenor.Server.Core.Services;

/// <summary>The last part of the address. The method can take any of: the player's id, a request message, the push queue, form fields.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class MethodAttribute(string name) : Attribute
{
    public string Name => name;
}
