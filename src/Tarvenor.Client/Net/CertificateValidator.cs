/*
 * Accepts a certificate only if SslVerifier trusts it for the host name that the stream was opened
 * for; a refusal by SslVerifier is logged.
 */
using System.Net.Security;
using System.Security.Cryptography.X509Certificates;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Net;

/// <summary>The certificate validation callback of all encrypted connections. Thread-safe.</summary>
public static class CertificateValidator
{
    public static bool ValidateSystemCertificate(object? sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors)
    {
        // Without an SslStream there is no host name to check against, so the answer is a refusal,
        // with no log entry.
        if (sender is not SslStream stream) return false;
        if (SslVerifier.CheckCertificateTrust(certificate, stream.TargetHostName, errors)) return true;
        LuminaAnswers.LogInvalidCertificate(".net");
        return false;
    }
}
