/*
 * Listens on a free local port from the moment it is constructed until it is disposed. Listen runs
 * in the background and gives each request a task of its own, in which Handle records it and then
 * lets Answer respond, or refuses or accepts a WebSocket. These tasks run beside the test, which
 * is why requests and sockets are kept in concurrent collections. Answer and RefuseSocket are read
 * when a request is handled, so a test sets them before it sends.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tarvenor.Client.Tests.Net;

/// <summary>A small HTTP server, so that tests use real sockets. It records each request and responds as the test specifies.</summary>
sealed class LoopbackServer : IDisposable
{
    public sealed record Request(string Target, WebHeaderCollection Headers, byte[] Body)
    {
        public string Text => Encoding.UTF8.GetString(Body);
    }

    readonly HttpListener _listener = new();

    public LoopbackServer()
    {
        // Port 0 lets the system pick a free port, while the prefix below needs a definite number.
        // The probe is disposed at the end of this block, because the port must be free again
        // before the real listener starts.
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Port = ((IPEndPoint)free.LocalEndpoint).Port;
        }
        _listener.Prefixes.Add($"http://localhost:{Port}/");
        _listener.Start();
        _ = Task.Run(Listen);
    }

    public int Port { get; }
    public string Url => $"http://localhost:{Port}";
    public ConcurrentQueue<Request> Requests { get; } = new();
    public BlockingCollection<PushSocket> Sockets { get; } = [];

    public Func<Request, HttpListenerResponse, Task> Answer { get; set; } = (_, response) => Send(response, 200, "");

    /// <summary>If it is null, WebSockets are accepted.</summary>
    public Action<HttpListenerResponse>? RefuseSocket { get; set; }

    public static async Task Send(HttpListenerResponse response, int status, string body, string? type = null) =>
        await Send(response, status, Encoding.UTF8.GetBytes(body), type);

    public static async Task Send(HttpListenerResponse response, int status, byte[] body, string? type = null)
    {
        // Status, headers and length have to be set before the first write, since that sends the
        // head of the response.
        response.StatusCode = status;
        if (type != null) response.Headers["X-PROTOBUF-MESSAGE"] = type;
        response.ContentLength64 = body.Length;
        await response.OutputStream.WriteAsync(body);
        response.Close();
    }

    public void Dispose() => _listener.Close();

    async Task Listen()
    {
        // Closing the listener makes the pending wait throw, and that is how this endless loop
        // ends.
        try
        {
            while (true)
            {
                var context = await _listener.GetContextAsync();
                // Not awaited, so an answer that takes long or never comes does not hold up the
                // next request.
                _ = Task.Run(() => Handle(context));
            }
        }
        catch (Exception e) when (e is HttpListenerException or ObjectDisposedException or InvalidOperationException)
        {
            // the test has finished
        }
    }

    async Task Handle(HttpListenerContext context)
    {
        var body = new MemoryStream();
        await context.Request.InputStream.CopyToAsync(body);
        var request = new Request(context.Request.RawUrl!, (WebHeaderCollection)context.Request.Headers, body.ToArray());
        // Recorded before the answer is made, so a test can wait for a request that is still open.
        Requests.Enqueue(request);
        if (!context.Request.IsWebSocketRequest)
        {
            await Answer(request, context.Response);
        }
        else if (RefuseSocket != null)
        {
            RefuseSocket(context.Response);
            // Closed here, so RefuseSocket only has to fill in the response, for example its
            // status.
            context.Response.Close();
        }
        else
        {
            var socket = await context.AcceptWebSocketAsync(null);
            Sockets.Add(new(socket.WebSocket));
        }
    }
}
