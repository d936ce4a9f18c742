namespace Tarvenor.Net;

public enum AnswerFailureKind
{
    /// The service did not send the request.
    Refused,
    /// The server returned a `GameError`.
    GameError,
    /// The request or its response was lost, or the response could not be decoded.
    Transport,
    TimedOut,
    LoggedOut,
}
