using Tarvenor.Net.Channels;

namespace Tarvenor.Net;

/// The way from services to one server and back.
public interface IServerGateway
{
    /// A request failed, and no service kept that to itself.
    event ServerFailureHandler? OnRequestFailure;

    /// The server refused a request: its error, and the address of the request.
    event ServerExceptionHandler? OnServerException;
    event ServerWaitingForResponseHandler? OnWaitingForResponse;

    string GatewayUrl { get; set; }
    IGameDataFactory GameDataFactory { get; }

    /// The first channel that comes gets the requests.
    bool AddResponder(IResponder responder, string identifier);
    bool RemoveResponder(IResponder responder, string identifier);
    IResponder? GetResponder(string identifier);
    void SetDefaultChannel(ICommunicationChannel channel);

    void SendRequest(string serviceName, string methodName, byte[] message, bool showLoadingIndicatorOnDelay,
        string? authUser = null, string? authPassword = null);
    void SendRequest(string serviceName, string methodName, Dictionary<string, string> arguments, bool showLoadingIndicatorOnDelay,
        string? authUser = null, string? authPassword = null);
    void SendRequest(string serviceName, string methodName, bool showLoadingIndicatorOnDelay,
        string? authUser = null, string? authPassword = null);

    /// What comes from addresses that begin with this name goes to the service, unless another one owns its type. The first one keeps the name.
    void AddGenericResponseHandler(string serviceName, IService service);

    /// The first service that asks for a type keeps it.
    void AddResponseHandler(IService service, IReadOnlyList<Type>? responses);

    /// Forgets what counts for one connection only.
    void ResetState();
    void Destroy();
}
