using System.Net.Security;
using System.Security.Cryptography.X509Certificates;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Net;

/// Decides for all encrypted connections whether the server is the one that was asked for. Any thread may call it.
public static class CertificateValidator
{
    public static bool ValidateSystemCertificate(object? sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors)
    {
        if (sender is not SslStream stream) return false;
        if (SslVerifier.CheckCertificateTrust(certificate, stream.TargetHostName, errors)) return true;
        LuminaAnswers.LogInvalidCertificate(".net");
        return false;
    }
}
