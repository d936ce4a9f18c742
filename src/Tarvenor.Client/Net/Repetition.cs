namespace Tarvenor.Net;

/// Whether a request is sent again if its answer gets lost.
public enum Repetition
{
    /// For orders: the server may have carried them out.
    Never,
    /// For questions, which change nothing on the server.
    Always,
    /// For questions whose answer replaces that of the previous one, such as searches: only until the next question with the same method.
    WhileLatest,
}
