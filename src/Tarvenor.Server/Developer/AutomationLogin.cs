using System.Net.Http.Headers;
using System.Security.Cryptography;
using System.Text;
using Tarvenor.Server.Core;

namespace Tarvenor.Server.Developer;

/// <summary>Protects the service "automation", which can change any player. It requires HTTP basic credentials instead of a session.</summary>
sealed class AutomationLogin(ServerOptions options)
{
    public const string SERVICE = "automation";

    /// <summary>Always returns false if the server has no credentials configured.</summary>
    public bool Admits(string? authorization)
    {
        if (string.IsNullOrEmpty(options.AutomationUser) || string.IsNullOrEmpty(options.AutomationPassword)) return false;
        if (!AuthenticationHeaderValue.TryParse(authorization, out var header) || !header.Scheme.Equals("Basic", StringComparison.OrdinalIgnoreCase))
            return false;
        string expected = Convert.ToBase64String(Encoding.UTF8.GetBytes($"{options.AutomationUser}:{options.AutomationPassword}"));
        return CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(header.Parameter ?? ""), Encoding.UTF8.GetBytes(expected));
    }
}
