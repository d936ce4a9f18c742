namespace Tarvenor.Net.Http;

/// <summary>The outcome of a `WebRequest`. The status is 0 if no complete response was received.</summary>
sealed record WebAnswer(int Status, string Error, Headers Headers, byte[] Body)
{
    public bool IsSuccess => Error.Length == 0;
}
