/*
 * Each object serves one request: add the headers, call `Start` once, poll `Answer` until it is
 * not null, then dispose. `Run` works in the background and turns exceptions into an answer with
 * status 0, so callers find every outcome in one place. The main thread sees its progress only
 * through the answer and the byte count. All requests share one `HttpClient`.
 */
using System.Net;
using System.Text;

namespace Tarvenor.Net.Http;

/// <summary>A single HTTP request. It runs in the background, and the main thread polls `Answer`. Disposing cancels it.</summary>
sealed class WebRequest(string url, HttpContent? content, HttpMethod method) : IDisposable
{
    /// <summary>Limits the memory that a faulty server can make the client use.</summary>
    const int MOST_BYTES = 64 << 20;

    /// <summary>Redirects are disabled: they would drop the body and send the session's cookie to another host.</summary>
    static readonly HttpClient s_client = new(new SocketsHttpHandler
    {
        AllowAutoRedirect = false,
        Proxy = new ProxyForOthers(),
        UseCookies = false,
        PooledConnectionIdleTimeout = TimeSpan.FromSeconds(30),
        RequestHeaderEncodingSelector = static (_, _) => Encoding.UTF8,         // the system's name may contain any letter
        SslOptions = { RemoteCertificateValidationCallback = CertificateValidator.ValidateSystemCertificate },
    })
    { Timeout = Timeout.InfiniteTimeSpan };

    readonly CancellationTokenSource m_end = new();
    /// <summary>
    /// Must be complete before `Start`, because the background task reads it without a lock.
    /// </summary>
    readonly List<(string Name, string Value)> m_headers = [];
    /// <summary>
    /// Volatile, so that a thread that sees the reference also sees the finished answer behind it.
    /// </summary>
    volatile WebAnswer? m_answer;
    /// <summary>
    /// Written in the background, so it is accessed through `Interlocked`, which also keeps 64-bit
    /// reads whole on 32-bit systems.
    /// </summary>
    long m_downloadedBytes;

    public string Url => url;
    public WebAnswer? Answer => m_answer;
    public long DownloadedBytes => Interlocked.Read(ref m_downloadedBytes);

    public void AddHeader(string name, string? value)
    {
        // Lets callers pass optional values, such as a cookie that is not set yet, without a
        // check.
        if (!string.IsNullOrEmpty(value)) m_headers.Add((name, value));
    }

    public void Start()
    {
        Traffic.Begin();
        Task.Run(async () =>
        {
            m_answer = await Run();
            Traffic.End();
        });
    }

    public void Dispose() => m_end.Cancel();

    async Task<WebAnswer> Run()
    {
        try
        {
            // Parsed inside the `try`, so a malformed address becomes an answer with status 0 and
            // does not throw out of `Start`.
            var address = new Uri(url);
            PlainConnections.Check(address);
            using var message = new HttpRequestMessage(method, address) { Content = content };
            // The message refuses headers that describe content, such as Content-Type, so those
            // are offered to the content instead.
            foreach (var (name, value) in m_headers)
                if (!message.Headers.TryAddWithoutValidation(name, value)) content?.Headers.TryAddWithoutValidation(name, value);
            // Returns once the headers are in. `ReadBody` can then count the bytes as they arrive,
            // which time-outs based on silence depend on.
            using var response = await s_client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, m_end.Token);
            byte[] body = await ReadBody(response.Content);
            string error = IsFailure(response) ? WebErrors.Describe(response.StatusCode, response.ReasonPhrase) : "";
            return new((int)response.StatusCode, error, HeadersOf(response), body);
        }
        catch (Exception e)
        {
            return new(0, WebErrors.Describe(e), [], []);
        }
    }

    /// <summary>
    /// Since redirects are not followed, they must show up as failures. A Location header makes any
    /// status one, so even 201 fails with it, while 304 without it passes.
    /// </summary>
    static bool IsFailure(HttpResponseMessage response) =>
        (int)response.StatusCode >= HttpResponseCodes.BAD_REQUEST || response.StatusCode == HttpStatusCode.Found || response.Headers.Location != null;

    async Task<byte[]> ReadBody(HttpContent answer)
    {
        // Rejects a declared length before memory is reserved for it. An undeclared length is
        // null, which passes here, and the count in the loop enforces the limit.
        if (answer.Headers.ContentLength > MOST_BYTES) throw new InvalidDataException("The answer is too large");
        using var body = new MemoryStream((int)(answer.Headers.ContentLength ?? 0));
        using var stream = await answer.ReadAsStreamAsync(m_end.Token);
        byte[] buffer = new byte[16 << 10];
        for (int count; (count = await stream.ReadAsync(buffer, m_end.Token)) > 0;)
        {
            if (Interlocked.Add(ref m_downloadedBytes, count) > MOST_BYTES) throw new InvalidDataException("The answer is too large");
            body.Write(buffer, 0, count);
            Traffic.NoteDownload(count);
        }
        return body.ToArray();
    }

    static Headers HeadersOf(HttpResponseMessage response)
    {
        var headers = new Headers();
        // Response and content headers are kept apart by the library and are merged here. Two
        // cookies "a=1" and "b=2" become "a=1; b=2", the form in which a request sends them, while
        // values of other headers are joined by commas.
        foreach (var (name, values) in response.Headers.NonValidated.Concat(response.Content.Headers.NonValidated))
            headers[name.ToUpperInvariant()] = string.Join(name.Equals("Set-Cookie", StringComparison.OrdinalIgnoreCase) ? "; " : ", ", values);
        return headers;
    }
}
