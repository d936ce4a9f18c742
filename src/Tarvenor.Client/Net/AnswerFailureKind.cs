namespace Tarvenor.Net;

public enum AnswerFailureKind
{
    /// No request went out.
    Refused,
    /// The server said no.
    GameError,
    /// The request or its answer got lost or broken on the way.
    Transport,
    TimedOut,
    LoggedOut,
}
