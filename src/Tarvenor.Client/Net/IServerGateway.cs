using Tarvenor.Net.Channels;

namespace Tarvenor.Net;

/// Connects services to one server.
public interface IServerGateway
{
    /// Raised for a failed request that its service has not handled.
    event ServerFailureHandler? OnRequestFailure;

    /// Raised with the server's error and the request's URL.
    event ServerExceptionHandler? OnServerException;
    event ServerWaitingForResponseHandler? OnWaitingForResponse;

    string GatewayUrl { get; set; }
    IGameDataFactory GameDataFactory { get; }

    /// Requests are sent through the first channel that is added.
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

    /// As `SendRequest`, for a request that changes nothing on the server: if its answer gets lost, it is sent again.
    /// <param name="message">Null for a request without a message.</param>
    void Ask(string serviceName, string methodName, byte[]? message, bool showLoadingIndicatorOnDelay, Repetition repetition);

    /// Responses whose URL starts with this name go to the service, unless their type is registered by another one. The first registration wins.
    void AddGenericResponseHandler(string serviceName, IService service);

    /// The first service to register a type receives it.
    void AddResponseHandler(IService service, IReadOnlyList<Type>? responses);

    /// Resets everything that belongs to a single push connection.
    void ResetState();
    void Destroy();
}
