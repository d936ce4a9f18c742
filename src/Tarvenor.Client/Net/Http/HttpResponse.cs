namespace Tarvenor.Net.Http;

/// <param name="StatusCode">0 if no complete response was received.</param>
/// <param name="Body">The body as text, or null if it was empty.</param>
public sealed record HttpResponse(long StatusCode, string? Body, Headers Headers);
