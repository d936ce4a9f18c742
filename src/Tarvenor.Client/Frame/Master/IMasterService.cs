using Tarvenor.Net;

namespace Tarvenor.Frame.Master;

/// Asks the master server where to play.
public interface IMasterService : IService
{
    /// With the account of this device, which is made at the first time.
    void DirectPlay(string masterUrl);
    void Play(string userName, string password, bool passwordNotEncoded, string hostName);
    void SupportLink(string userName, string password);
    void ResetGatewayUrl();
}
