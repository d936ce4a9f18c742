/*
 * Turns each call into one `WebRequest` and a coroutine that polls it once per frame until it has
 * an answer or its time is up. `Get`, `Post` and `Put` differ only in the method and the body, and
 * end in `Start`. `Run` then calls one of the two callbacks and disposes the request. Requests can
 * overlap, and the time-out is the only setting they share.
 */
using System.Collections;
using System.Text;
using Tarvenor.Services;

namespace Tarvenor.Net.Http;

public sealed class NetworkHttp : ICoreNetworkHttp
{
    /// <summary>
    /// Read again in each frame, so a change also applies to requests that are already running.
    /// </summary>
    int m_timeout;

    [Inject] public ICoroutineService RoutineRunner { get; set; }

    public void SetTimeout(int timeout) => m_timeout = timeout;

    public void Get<TResponse>(
        string url, HttpSuccessCallback<TResponse>? successCallback, HttpErrorCallback? errorCallback, Dictionary<string, string>? header)
        where TResponse : class => Start(HttpMethod.Get, url, [], successCallback, errorCallback, header);

    public void Post<TPayload, TResponse>(
        TPayload? payload, string url, HttpSuccessCallback<TResponse>? successCallback, HttpErrorCallback? errorCallback, Dictionary<string, string>? header)
        where TPayload : class where TResponse : class => Start(HttpMethod.Post, url, BytesOf(payload), successCallback, errorCallback, header);

    public void Put<TPayload, TResponse>(
        TPayload? payload, string url, HttpSuccessCallback<TResponse>? successCallback, HttpErrorCallback? errorCallback, Dictionary<string, string>? header)
        where TPayload : class where TResponse : class => Start(HttpMethod.Put, url, BytesOf(payload), successCallback, errorCallback, header);

    /// <summary>
    /// Another type throws out of `Post` or `Put` before a request exists, so neither callback is
    /// called then.
    /// </summary>
    static byte[] BytesOf(object? payload) => payload switch
    {
        null => [],
        byte[] bytes => bytes,
        string text => Encoding.UTF8.GetBytes(text),
        _ => throw new ArgumentException("Only texts and byte arrays can be sent", nameof(payload)),
    };

    void Start<TResponse>(
        HttpMethod method, string url, byte[] body, HttpSuccessCallback<TResponse>? successCallback, HttpErrorCallback? errorCallback,
        Dictionary<string, string>? header)
        where TResponse : class
    {
        // An empty body is sent as no content at all. Headers that belong to content, such as
        // Content-Type, are then dropped.
        var request = new WebRequest(url, body.Length > 0 ? new ByteArrayContent(body) : null, method);
        foreach (var (name, value) in header ?? []) request.AddHeader(name, value);
        RoutineRunner.StartCoroutine(Run(request, successCallback, errorCallback));
    }

    IEnumerator Run<TResponse>(WebRequest running, HttpSuccessCallback<TResponse>? successCallback, HttpErrorCallback? errorCallback)
        where TResponse : class
    {
        using var request = running;
        request.Start();
        float elapsed = 0;
        do
        {
            yield return null;
            elapsed += Time.Delta;
        }
        while (request.Answer == null && (m_timeout <= 0 || elapsed <= m_timeout));
        // Status 0 lies outside the range below, so a time-out reaches the error callback.
        var answer = request.Answer ?? new(0, "Request to server timed out.", [], []);
        string? text = answer.Body.Length > 0 ? Encoding.UTF8.GetString(answer.Body) : null;
        var response = new HttpResponse(answer.Status, text, answer.Headers);
        // Redirects count as errors here too. On success, a byte array receives the body even if
        // it is empty, while a string receives the decoded text or null.
        if (answer.Status is < 200 or > 299) errorCallback?.Invoke(answer.Error, response);
        else successCallback?.Invoke((answer.Body as TResponse) ?? text as TResponse, response);
    }
}
