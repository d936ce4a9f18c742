using System.Net.Security;
using System.Security.Cryptography.X509Certificates;

namespace Tarvenor.Net;

/// <summary>Validates server certificates with the system's checks (issuer, dates and host name), and remembers the trusted ones per host.
/// A failed check always refuses the connection, even if the certificate was trusted before. Thread-safe.</summary>
public static class SslVerifier
{
    const string LOG_TAG = "SslVerifier: ";

    static readonly Lock s_lock = new();
    static readonly HashSet<(string Thumbprint, string Host)> s_trustedThumbprints = [];

    static SslVerifier() => Statics.OnReset(Reset);

    /// <summary>Raised for every log message.</summary>
    public static event Action<LogLevel, string>? Log;

    /// <summary>The lowest level that is also written to the engine's log. Null writes nothing there.</summary>
    public static LogLevel? LogLevel { get; set; } = Engine.LogLevel.Warning;

    public static bool IsLeafCertificateTrusted(string leafThumbprint, string host)
    {
        lock (s_lock) return s_trustedThumbprints.Contains(KeyOf(leafThumbprint, host));
    }

    /// <param name="errors">The result of the system's own validation.</param>
    public static bool CheckCertificateTrust(X509Certificate? cert, string host, SslPolicyErrors errors)
    {
        if (cert == null) return Refuse("Got null cert. Rejecting authentication");
        var key = KeyOf(cert.GetCertHashString(), host);
        lock (s_lock)
        {
            if (errors != SslPolicyErrors.None)
            {
                s_trustedThumbprints.Remove(key);
                return Refuse($"The certificate {key.Thumbprint} of {host} is refused: {errors}");
            }
            Write(Engine.LogLevel.Info, s_trustedThumbprints.Add(key) ? $"The certificate {key.Thumbprint} of {host} is trusted" : "Already trusted: passing");
            return true;
        }
    }

    static (string Thumbprint, string Host) KeyOf(string thumbprint, string host) => (thumbprint.ToUpperInvariant(), host.ToLowerInvariant());

    static bool Refuse(string why)
    {
        Write(Engine.LogLevel.Error, why);
        return false;
    }

    static void Write(LogLevel level, string text)
    {
        if (level >= LogLevel) EngineLog.Write(level, typeof(SslVerifier), "{0}", LOG_TAG + text);
        Log?.Invoke(level, LOG_TAG + text);
    }

    static void Reset()
    {
        lock (s_lock) s_trustedThumbprints.Clear();
        (Log, LogLevel) = (null, Engine.LogLevel.Warning);
    }
}
