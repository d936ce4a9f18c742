using Tarvenor.Net;

namespace Tarvenor.Frame.Support;

/// <summary>Requests the addresses of the player's support pages.</summary>
public interface ISupportService : IService
{
    Promise<Resp.SupportSession> Link();
}
