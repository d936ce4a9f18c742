namespace Tarvenor.Net.Http;

/// How a request ended. The status is 0 when no whole answer came.
sealed record WebAnswer(int Status, string Error, Headers Headers, byte[] Body)
{
    public bool IsSuccess => Error.Length == 0;
}
