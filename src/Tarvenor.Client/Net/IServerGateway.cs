using Tarvenor.Net.Channels;

namespace Tarvenor.Net;

/// <summary>Connects services to one server.</summary>
public interface IServerGateway
{
    /// <summary>Raised for a failed request that its service has not handled.</summary>
    event ServerFailureHandler? OnRequestFailure;

    /// <summary>Raised with the server's error and the request's URL.</summary>
    event ServerExceptionHandler? OnServerException;
    event ServerWaitingForResponseHandler? OnWaitingForResponse;

    string GatewayUrl { get; set; }
    IGameDataFactory GameDataFactory { get; }

    /// <summary>Requests are sent through the first channel that is added.</summary>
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

    /// <summary>As `SendRequest`, for a request that changes nothing on the server: if its answer gets lost, it is sent again.</summary>
    /// <param name="message">Null for a request without a message.</param>
    void Ask(string serviceName, string methodName, byte[]? message, bool showLoadingIndicatorOnDelay, Repetition repetition);

    /// <summary>Responses whose URL starts with this name go to the service, unless their type is registered by another one.
    /// The first registration wins.</summary>
    void AddGenericResponseHandler(string serviceName, IService service);

    /// <summary>The first service to register a type receives it.</summary>
    void AddResponseHandler(IService service, IReadOnlyList<Type>? responses);

    /// <summary>Resets everything that belongs to a single push connection.</summary>
    void ResetState();
    void Destroy();
}
