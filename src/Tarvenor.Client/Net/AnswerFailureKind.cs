namespace Tarvenor.Net;

public enum AnswerFailureKind
{
    /// <summary>The service did not send the request.</summary>
    Refused,
    /// <summary>The server returned a `GameError`.</summary>
    GameError,
    /// <summary>The request or its response was lost, or the response could not be decoded.</summary>
    Transport,
    TimedOut,
    LoggedOut,
}
