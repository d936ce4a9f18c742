using System.Net.Security;
using System.Security.Cryptography.X509Certificates;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Net;

/// Decides for all encrypted connections whether the server is the one that was asked for. Any thread may call it.
public static class CertificateValidator
{
    /// The system's own judgement holds: trusted issuer, valid dates, and the host's name.
    public static bool ValidateSystemCertificate(object? sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors)
    {
        if (sender is not SslStream stream || certificate == null) return false;
        if (errors == SslPolicyErrors.None) return true;
        LuminaAnswers.LogInvalidCertificate(".net");
        EngineLog.Write(LogLevel.Error, typeof(CertificateValidator), "The certificate of {0} is refused: {1}", stream.TargetHostName, errors);
        return false;
    }
}
