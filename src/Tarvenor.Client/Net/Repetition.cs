namespace Tarvenor.Net;

/// <summary>Whether a request is sent again if its answer gets lost.</summary>
public enum Repetition
{
    /// <summary>For orders: the server may have carried them out.</summary>
    Never,
    /// <summary>For questions, which change nothing on the server.</summary>
    Always,
    /// <summary>For questions whose answer replaces that of the previous one, such as searches: only until the next question with the same method.
    /// An answer that comes later than that question does not reach the service.</summary>
    WhileLatest,
}
