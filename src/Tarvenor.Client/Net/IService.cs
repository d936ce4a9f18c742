namespace Tarvenor.Net;

/// Gets what the server answers to the requests of one part of the game.
public interface IService
{
    /// The beginning of its request addresses behind the gateway's own, like "buildings" or "alliance/building".
    string ServiceName { get; }

    /// The types of messages that come here, whoever asked for them and also when they are pushed.
    IReadOnlyList<Type>? AssociatedResponses { get; }

    /// Whether a request would go out now.
    bool IsFree { get; }
    /// The game cannot go on without its answers. One that holds none of its types is then told as a failed request.
    bool IsVital { get; }

    /// Called once, behind the next answer to this service, whatever it is. Who means a certain answer takes `AnswerWatch`.
    void AddOneTimeCallback(CallbackResponseHandler callback);
    void RemoveOneTimeCallback(CallbackResponseHandler callback);

    /// The response is null where the answer held nothing that could be read.
    void HandleCommunication(object? response, ServerActionType actionType, Headers? headers, string url, bool isNotification);

    /// Answers true to keep a failed request to itself.
    bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments);

    /// The server has refused a request.
    void HandleException(object exception);
}
