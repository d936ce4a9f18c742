namespace Tarvenor.Net;

/// Handles the responses and pushes for one area of the game.
public interface IService
{
    /// The first part of the request path, such as "buildings" or "alliance/building".
    string ServiceName { get; }

    /// The message types that this service handles, whether they were requested or pushed.
    IReadOnlyList<Type>? AssociatedResponses { get; }

    /// False if a request would be refused at present.
    bool IsFree { get; }
    /// If true, a response without any of the associated types is reported as a failed request, because the game cannot continue without it.
    bool IsVital { get; }

    /// Called once, after the next response to this service, whatever it contains. Use `AnswerWatch` to wait for a specific response.
    void AddOneTimeCallback(CallbackResponseHandler callback);
    void RemoveOneTimeCallback(CallbackResponseHandler callback);

    /// The response is null if it was empty or could not be decoded.
    void HandleCommunication(object? response, ServerActionType actionType, Headers? headers, string url, bool isNotification);

    /// Returns true if the service has handled the failure.
    bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments);

    /// Handles an error that the server returned.
    void HandleException(object exception);
}
