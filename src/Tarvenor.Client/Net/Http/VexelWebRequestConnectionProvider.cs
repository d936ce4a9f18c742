/*
 * Both byte and form requests end in `Start`, which builds a `WebRequest` and hands it to a
 * coroutine. `DoRequest` polls it every frame and raises either `OnResponse` or `OnError`.
 * Requests can overlap and share only the cookie: a successful response may replace it, and
 * requests started later send the new one. Connecting and disconnecting merely raise their events.
 */
using System.Collections;
using System.Diagnostics;
using System.Net.Http.Headers;
using System.Text;
using Tarvenor.Net.Channels;
using Tarvenor.Services;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Net.Http;

/// <summary>Sends each request as an HTTP POST with the session's cookie. A request times out when no data arrives for a while.</summary>
public sealed class VexelWebRequestConnectionProvider(
    ICoroutineService routineRunner, string apiVersion, Dictionary<string, string>? customHeaders, string userAgent)
    : AbstractHttpConnectionProvider, IConnectionProvider
{
    /// <summary>Seconds of game time without new data.</summary>
    const float TIMEOUT = 15;
    /// <summary>
    /// In upper case, because `WebRequest` converts the names of response headers to it.
    /// </summary>
    const string HTTP_SET_COOKIE_HEADER = "SET-COOKIE";
    const string PARAMETER_DEVICE_ID = "device_id";

    /// <summary>
    /// Null until a successful response sets it. `AddHeader` skips null, so requests before that
    /// carry no cookie.
    /// </summary>
    string? m_cookie;

    public event ConnectionEstablishedHandler? OnConnected;
    public event ConnectionResponseHandler? OnResponse;
    public event ConnectionErrorHandler? OnError;
    public event ConnectionClosedHandler? OnDisconnected;

    /// <summary>HTTP has no persistent connection to open.</summary>
    public bool IsConnected => true;

    public bool Connect()
    {
        OnConnected?.Invoke(this, new());
        return true;
    }

    /// <summary>
    /// Requests that are still running go on and raise their events later.
    /// </summary>
    public void Disconnect() => OnDisconnected?.Invoke(this, new());

    public void Send(string url, Dictionary<string, string> arguments, string contentType, string? authUser, string? authPassword)
    {
        // Keeps an id that the caller has set. The entry goes into the caller's own dictionary,
        // which `OnError` hands back as `Arguments`.
        arguments.TryAdd(PARAMETER_DEVICE_ID, "");
        using var form = new FormUrlEncodedContent(arguments);
        byte[] body = form.ReadAsByteArrayAsync().Result;           // does not block, because the form is in memory
        Start(url, body, contentType, authUser, authPassword, arguments);
    }

    public void Send(string url, byte[] data, string contentType, string? authUser, string? authPassword)
    {
        ValidateData(data);
        Start(url, data, contentType, authUser, authPassword, null);
    }

    public void Send(string url, string message, string contentType, string? authUser, string? authPassword) =>
        throw new NotSupportedException("No server takes a text as a request");

    /// <summary>An empty or all-zero body indicates a bug in the serializer. It is reported, but sent all the same.</summary>
    static void ValidateData(byte[] data)
    {
        // Also false for an empty array, so that case falls through to the report.
        if (data.AsSpan().ContainsAnyExcept((byte)0)) return;
        string reason = data.Length == 0 ? "Data Array is empty" : "Data Array contains zeroes only";
        ErrorTracking.RecordException(nameof(VexelWebRequestConnectionProvider), reason, new StackTrace());
    }

    void Start(string url, byte[] body, string contentType, string? authUser, string? authPassword, Dictionary<string, string>? arguments)
    {
        // Created even for an empty body, so that the content type has a place to go.
        var content = new ByteArrayContent(body);
        // A malformed type throws here, out of `Send`, before anything has been sent.
        if (contentType.Length > 0) content.Headers.ContentType = MediaTypeHeaderValue.Parse(contentType);
        var request = new WebRequest(AppendPermanentParameters(url), content, HttpMethod.Post);
        request.AddHeader("USER-AGENT", userAgent);
        request.AddHeader("COOKIE", m_cookie);
        request.AddHeader("API-VERSION", apiVersion);
        // Without a user the password is ignored.
        if (!string.IsNullOrEmpty(authUser)) request.AddHeader("AUTHORIZATION", CreateHTTPBasicAuthString(authUser, authPassword));
        // These are added to the headers above and do not replace them.
        foreach (var (name, value) in customHeaders ?? []) request.AddHeader(name, value);
        routineRunner.StartCoroutine(DoRequest(request, body, arguments));
    }

    /// <summary>Waits at least one frame, so that events are never raised inside `Send`.</summary>
    IEnumerator DoRequest(WebRequest running, byte[] body, Dictionary<string, string>? arguments)
    {
        using var request = running;
        request.Start();
        float idle = 0;
        long seen = 0;
        // Measures silence, not the whole duration. With frames of 0.5 seconds and no data, `idle`
        // is 15 after 30 frames, which still passes, and the 31st ends the wait. A download of a
        // minute succeeds if data keeps arriving.
        do
        {
            yield return null;                  // at least one frame, even if the answer is already there
            if (request.DownloadedBytes != seen) (seen, idle) = (request.DownloadedBytes, 0);
            idle += Time.Delta;
        }
        while (request.Answer == null && idle <= TIMEOUT);
        // A complete response with an error status, such as 404, is a failure too. Only a missing
        // answer is replaced by the time-out with status 0.
        if (request.Answer is { IsSuccess: true } answer) HandleSuccess(request.Url, answer);
        else HandleFailure(request.Url, request.Answer ?? new(0, "Request to server timed out.", [], []), body, arguments);
    }

    void HandleSuccess(string url, WebAnswer answer)
    {
        // Stored before the event is raised, so that a request sent from a handler already carries
        // the new cookie. Failed responses do not change it.
        if (answer.Headers.TryGetValue(HTTP_SET_COOKIE_HEADER, out string? cookie)) m_cookie = cookie;
        OnResponse?.Invoke(this, new() { Url = url, Headers = answer.Headers, Data = answer.Body, StatusCode = answer.Status });
    }

    /// <summary>
    /// Hands back what was sent, so that a handler can identify or repeat the request. `Arguments`
    /// is null for requests that were sent as bytes.
    /// </summary>
    void HandleFailure(string url, WebAnswer answer, byte[] body, Dictionary<string, string>? arguments) => OnError?.Invoke(this, new()
    {
        Url = url,
        Error = answer.Error,
        ErrorCode = answer.Status,
        Arguments = arguments,
        Message = body.Length > 0 ? body : null,
        Response = Encoding.UTF8.GetString(answer.Body),
    });
}
