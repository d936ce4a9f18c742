/*
 * Checks with a self-signed certificate, made in memory, that SslVerifier remembers trust for a
 * pair of thumbprint and host. Each check of a certificate updates that memory, so the order of
 * the calls matters.
 */
using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Tarvenor.Engine.Testing;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Net;

public sealed class SslVerifierTests
{
    [Fact]
    public void Trust_holds_for_one_host_and_only_while_the_system_agrees()
    {
        using var rig = new TestRig();
        using var key = ECDsa.Create();
        using var cert = new CertificateRequest("CN=a.test", key, HashAlgorithmName.SHA256).CreateSelfSigned(DateTimeOffset.UnixEpoch, DateTimeOffset.UtcNow);
        (bool, bool) Trusted() =>
            (SslVerifier.IsLeafCertificateTrusted(cert.Thumbprint, "a.test"), SslVerifier.IsLeafCertificateTrusted(cert.Thumbprint, "b.test"));

        // Trust given to "A.test" is found under "a.test", so the case of a host name does not
        // count.
        Assert.True(SslVerifier.CheckCertificateTrust(cert, "A.test", SslPolicyErrors.None));
        Assert.False(SslVerifier.CheckCertificateTrust(cert, "b.test", SslPolicyErrors.RemoteCertificateNameMismatch));
        Assert.Equal((true, false), Trusted());

        // A later error for the same host takes back the trust that it had gained before.
        Assert.False(SslVerifier.CheckCertificateTrust(cert, "a.test", SslPolicyErrors.RemoteCertificateChainErrors));
        Assert.Equal((false, false), Trusted());
        // Without a certificate the answer is no, even if no error is reported.
        Assert.False(SslVerifier.CheckCertificateTrust(null, "a.test", SslPolicyErrors.None));
    }
}
