using Tarvenor.Net;

namespace Tarvenor.Frame.Master;

/// <summary>Asks the master server where to play.</summary>
public interface IMasterService : IService
{
    /// <summary>With the account of this device, which is made at the first time.</summary>
    void DirectPlay(string masterUrl);
    void Play(string userName, string password, bool passwordNotEncoded, string hostName);
    void SupportLink(string userName, string password);
    void ResetGatewayUrl();
}
