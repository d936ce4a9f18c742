/*
 * Runs one web socket connection on a background task, from the handshake to the end. `Open`
 * starts `Run`, which connects, then lets `SendAll` empty the outgoing queue while `ReceiveAll`
 * joins incoming parts to messages. Results return to the main thread through `Tell`. Errors, a
 * close by the server and a close by the owner all end in `Close`, which takes effect once.
 * Cookies and headers must be added before `Open`, and an instance cannot be reused after `Close`,
 * since its queue is completed and its token cancelled.
 */
using System.Net;
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Net.Push;

/// <summary>A web socket that sends only the cookies added to it. It works in the background and raises its events on the main thread.</summary>
public sealed class QuickwireWebSocket(string url) : IWebSocket
{
    const string HEADER_COOKIE = "Cookie";
    /// <summary>
    /// Five redirects are followed, so there are at most six handshakes.
    /// </summary>
    const int MOST_REDIRECTS = 5;

    /// <summary>Limits the memory that a faulty server can make the client use.</summary>
    const int MOST_BYTES = 16 << 20;

    /// <summary>
    /// The time that pending messages and the close frame have after `Close`, before sending and
    /// receiving are cancelled.
    /// </summary>
    static readonly TimeSpan s_farewell = TimeSpan.FromSeconds(2);

    /// <summary>Redirects are handled by `Connect`: one to a login page means that the session has expired.</summary>
    static readonly HttpMessageInvoker s_handshake = new(new SocketsHttpHandler
    {
        AllowAutoRedirect = false,
        Proxy = new ProxyForOthers(),
        UseCookies = false,
        SslOptions = { RemoteCertificateValidationCallback = CertificateValidator.ValidateSystemCertificate },
    });

    readonly Dictionary<string, string> m_cookies = [], m_headers = [];
    /// <summary>
    /// Connects the callers of `Send` with the background task. Messages written before the
    /// handshake is complete wait here.
    /// </summary>
    readonly Channel<(byte[] Data, WebSocketMessageType Type)> m_outgoing = Channel.CreateUnbounded<(byte[], WebSocketMessageType)>();
    readonly CancellationTokenSource m_end = new();
    readonly Traffic.Line m_line = new();
    /// <summary>
    /// Set by the first `Close` and checked by `Tell`, so that events already posted are dropped
    /// too.
    /// </summary>
    bool m_isClosed;

    public event WebSocketConnectedHandler? OnConnected;
    public event WebSocketClosedHandler? OnClosed;
    public event WebSocketErrorHandler? OnError;
    public event WebSocketMessageHandler? OnMessage;
    public event WebSocketBinaryHandler? OnBinary;

    public bool IsConnected { get; private set; }

    public void AddCookie(string key, string value) => m_cookies[key] = value;
    public void AddHeader(string name, string value) => m_headers[name] = value;
    public void Send(byte[] message) => Send(message, WebSocketMessageType.Binary);
    public void Send(string message) => Send(Encoding.UTF8.GetBytes(message), WebSocketMessageType.Text);

    public void Open()
    {
        // Ended by `Run` as soon as the handshake has succeeded or failed.
        Traffic.Begin();
        Task.Run(Run);
    }

    /// <summary>Sends pending messages before closing.</summary>
    public void Close()
    {
        if (m_isClosed) return;
        m_isClosed = true;
        // Completing the queue lets `SendAll` send what is left and then the close frame.
        m_outgoing.Writer.TryComplete();
        // Must be read before `IsConnected` is reset below. During a handshake there is nothing to
        // wait for, so it is cancelled at once.
        if (IsConnected) m_end.CancelAfter(s_farewell);
        else m_end.Cancel();
        IsConnected = false;
        OnClosed?.Invoke();
    }

    void Send(byte[] data, WebSocketMessageType type)
    {
        // After `Close` the queue accepts nothing more: the message is dropped and not counted.
        if (m_outgoing.Writer.TryWrite((data, type))) m_line.Sent++;
    }

    async Task Run()
    {
        bool isOpen = false;
        try
        {
            using var socket = await Connect(new(url));
            Tell(HandleOpen);
            isOpen = true;
            m_line.Open();
            Traffic.End();
            // Not awaited yet, so that sending and receiving run side by side.
            var sending = SendAll(socket);
            await ReceiveAll(socket);
            int code = (int?)socket.CloseStatus ?? 0;
            string reason = socket.CloseStatusDescription ?? "";
            Tell(() => HandleClosed(code, reason));
            // Ends the loop in `SendAll` without waiting for `HandleClosed` on the main thread, so
            // that the next line can finish.
            m_outgoing.Writer.TryComplete();
            await sending;
        }
        catch (HandshakeException e)
        {
            Tell(() => HandleError(e.Message, e.Status));
        }
        catch (Exception e)
        {
            // -1 stands for a failure without an HTTP status, such as a broken connection or a
            // message that is too large. A cancellation by `Close` arrives here as well, but
            // `Tell` drops it.
            Tell(() => HandleError(e.Message, -1));
        }
        if (isOpen) m_line.Close();
        else Traffic.End();
    }

    async Task<ClientWebSocket> Connect(Uri address)
    {
        for (int redirects = 0; ; redirects++)
        {
            // Repeated for each redirect target, so a redirect to an unencrypted address is held
            // to the same rule as the first address.
            PlainConnections.Check(address);
            // A `ClientWebSocket` can connect only once, so each attempt needs a new one.
            var socket = new ClientWebSocket();
            socket.Options.KeepAliveInterval = TimeSpan.Zero;
            // Without this option the status and the headers read below would not be available.
            socket.Options.CollectHttpResponseDetails = true;
            foreach (var (name, value) in m_headers) socket.Options.SetRequestHeader(name, value);
            if (m_cookies.Count > 0) socket.Options.SetRequestHeader(HEADER_COOKIE, string.Join("; ", m_cookies.Select(c => $"{c.Key}={c.Value}")));
            try
            {
                await socket.ConnectAsync(address, s_handshake, m_end.Token);
                return socket;
            }
            catch (WebSocketException) when (socket.HttpStatusCode != 0)
            {
                using var refused = socket;
                string? target = socket.HttpResponseHeaders
                    ?.FirstOrDefault(h => h.Key.Equals("Location", StringComparison.OrdinalIgnoreCase)).Value?.FirstOrDefault();
                // Only a 302 with a target outside "/login" is followed. Otherwise the status is
                // reported, so an expired session reaches `OnError` with the code 302.
                bool follows = socket.HttpStatusCode == HttpStatusCode.Found && target?.Contains("/login") == false && redirects < MOST_REDIRECTS;
                if (!follows) throw new HandshakeException(socket.HttpStatusCode);
                address = ToWebSocket(new(address, target));
            }
        }
    }

    static Uri ToWebSocket(Uri address) => address.Scheme switch
    {
        "http" => new UriBuilder(address) { Scheme = "ws" }.Uri,
        "https" => new UriBuilder(address) { Scheme = "wss" }.Uri,
        _ => address,
    };

    async Task SendAll(ClientWebSocket socket)
    {
        try
        {
            await foreach (var (data, type) in m_outgoing.Reader.ReadAllAsync(m_end.Token)) await socket.SendAsync(data, type, true, m_end.Token);
            // Reached only when the queue has been completed and emptied.
            await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, m_end.Token);
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException or InvalidOperationException)
        {
            // the receiving side detects and reports a broken socket
        }
    }

    async Task ReceiveAll(ClientWebSocket socket)
    {
        byte[] buffer = new byte[16 << 10];
        using var message = new MemoryStream();
        while (true)
        {
            var part = await socket.ReceiveAsync(buffer.AsMemory(), m_end.Token);
            if (part.MessageType == WebSocketMessageType.Close) return;
            // Counts all parts of the message so far. Exactly 16,777,216 bytes are still accepted.
            if (message.Length + part.Count > MOST_BYTES) throw new InvalidDataException("The message is too large");
            message.Write(buffer, 0, part.Count);
            if (!part.EndOfMessage) continue;
            // A copy, because the stream is reused for the next message while this one waits for
            // the main thread. Text is decoded only when complete, so a character split between
            // two parts stays intact.
            byte[] data = message.ToArray();
            message.SetLength(0);
            if (part.MessageType == WebSocketMessageType.Binary) Tell(() => OnBinary?.Invoke(data));
            else Tell(() => OnMessage?.Invoke(Encoding.UTF8.GetString(data)));
            m_line.Received++;
        }
    }

    /// <summary>Events are dropped after `Close`.</summary>
    void Tell(Action action) => App.Post(() =>
    {
        if (!m_isClosed) action();
    });

    void HandleOpen()
    {
        IsConnected = true;
        OnConnected?.Invoke();
    }

    void HandleError(string message, int code)
    {
        // Raised before `Close`, because `Tell` would drop it afterwards and listeners should
        // learn the reason before `OnClosed`.
        OnError?.Invoke(message, code);
        Close();
    }

    void HandleClosed(int code, string reason)
    {
        LuminaAnswers.LogWebSocketClosed(code, reason);
        // Other codes count as a normal end and raise only `OnClosed`.
        if (code is WebSocketStatusCodes.POLICY_VIOLATION or WebSocketStatusCodes.PROTOCOL_ERROR) OnError?.Invoke(reason, code);
        Close();
    }

    /// <summary>The server refused the handshake with an HTTP status.</summary>
    sealed class HandshakeException(HttpStatusCode status) : Exception(status.ToString())
    {
        public int Status => (int)status;
    }
}
