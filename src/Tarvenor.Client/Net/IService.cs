namespace Tarvenor.Net;

/// <summary>Handles the responses and pushes for one area of the game.</summary>
public interface IService
{
    /// <summary>The first part of the request path, such as "buildings" or "alliance/building".</summary>
    string ServiceName { get; }

    /// <summary>The message types that this service handles, whether they were requested or pushed.</summary>
    IReadOnlyList<Type>? AssociatedResponses { get; }

    /// <summary>False if a request would be refused at present.</summary>
    bool IsFree { get; }
    /// <summary>If true, a response without any of the associated types is reported as a failed request, because the game cannot continue without it.</summary>
    bool IsVital { get; }

    /// <summary>Called once, after the next response to this service, whatever it contains. Use `AnswerWatch` to wait for a specific response.</summary>
    void AddOneTimeCallback(CallbackResponseHandler callback);
    void RemoveOneTimeCallback(CallbackResponseHandler callback);

    /// <summary>The response is null if it was empty or could not be decoded.</summary>
    void HandleCommunication(object? response, ServerActionType actionType, Headers? headers, string url, bool isNotification);

    /// <summary>Returns true if the service has handled the failure.</summary>
    bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments);

    /// <summary>Handles an error that the server returned.</summary>
    void HandleException(object exception);
}
