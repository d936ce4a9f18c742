/*
 * Adapts a web socket to the connection provider interface, using a fresh socket for each
 * connection. Connect creates the socket, attaches the handlers and starts the time limit; the
 * handlers then move m_state along and pass the socket's events on to the listeners. Text and
 * binary messages both arrive as bytes through OnResponse. Disconnect detaches the handlers first
 * and reports the closing itself, so it does not depend on the socket's own event.
 */
using System.Text;
using Tarvenor.Frame;
using Tarvenor.Net.Channels;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Net.Push;

/// <summary>Creates a new web socket for each connection, with a time limit for opening it.</summary>
public sealed class WebSocketConnectionProvider(IRoutineRunner routineRunner, CreateWebSocket createWebSocket) : IConnectionProvider
{
    const float CONNECTION_TIMEOUT = 20;

    enum ConnectionState { Connecting, Connected, Disconnecting, Disconnected }

    readonly Dictionary<string, string> m_cookies = [];
    readonly Alarm m_timeout = new(routineRunner);
    ConnectionState m_state = ConnectionState.Disconnected;
    /// <summary>
    /// Stays set after closing, until Connect detaches from it and puts a new socket in its place.
    /// </summary>
    IWebSocket? m_webSocket;

    public event ConnectionEstablishedHandler? OnConnected;
    public event ConnectionResponseHandler? OnResponse;
    public event ConnectionErrorHandler? OnError;
    public event ConnectionClosedHandler? OnDisconnected;

    public string ConnectionUrl { get; set; } = "";
    /// <summary>
    /// Asks the socket rather than m_state, which only follows the socket's events.
    /// </summary>
    public bool IsConnected => m_webSocket?.IsConnected == true;

    /// <summary>Takes effect with the next connection.</summary>
    public void AddCookie(string name, string value) => m_cookies[name] = value;

    public bool Connect()
    {
        // Returns false without touching the running attempt or open connection. Every other state
        // allows a new socket.
        if (m_state is ConnectionState.Connecting or ConnectionState.Connected) return false;
        m_state = ConnectionState.Connecting;
        // Without this, a late closing event of the previous socket would mark the new connection
        // as disconnected and cancel its time limit.
        Detach();
        var socket = createWebSocket(ConnectionUrl);
        m_webSocket = socket;
        foreach (var (name, value) in m_cookies) socket.AddCookie(name, value);
        socket.OnConnected += HandleConnected;
        socket.OnMessage += HandleMessage;
        socket.OnBinary += HandleBinary;
        socket.OnError += HandleError;
        socket.OnClosed += HandleClosed;
        // Bound to this very socket, not to the field. Handlers and alarm are in place before
        // Open, so events raised during that call are handled too.
        m_timeout.Set(CONNECTION_TIMEOUT, socket.Close);
        socket.Open();
        return true;
    }

    public void Disconnect()
    {
        // Must precede Close: otherwise a closing event from the socket would run HandleClosed in
        // addition to the direct call below, and listeners would hear of one disconnection twice.
        Detach();
        m_timeout.Cancel();
        if (m_state is ConnectionState.Disconnecting or ConnectionState.Disconnected) return;
        m_state = ConnectionState.Disconnecting;
        m_webSocket?.Close();
        HandleClosed();
    }

    /// <summary>Parameters and forms exist only in HTTP.</summary>
    public void SetPermanentParameter(string name, string value) { }
    public void Send(string url, Dictionary<string, string> arguments, string contentType, string? authUser, string? authPassword) { }

    /// <summary>
    /// The socket is already bound to its address, so only the data is used. Before the first
    /// Connect there is no socket and the call does nothing.
    /// </summary>
    public void Send(string url, byte[] data, string contentType, string? authUser, string? authPassword) => m_webSocket?.Send(data);
    public void Send(string url, string message, string contentType, string? authUser, string? authPassword) => m_webSocket?.Send(message);

    void Detach()
    {
        if (m_webSocket is not { } socket) return;
        socket.OnConnected -= HandleConnected;
        socket.OnMessage -= HandleMessage;
        socket.OnBinary -= HandleBinary;
        socket.OnError -= HandleError;
        socket.OnClosed -= HandleClosed;
    }

    void HandleConnected()
    {
        m_timeout.Cancel();
        m_state = ConnectionState.Connected;
        ErrorTracking.Log("WebSocket connection successful");
        OnConnected?.Invoke(this, new() { Url = ConnectionUrl });
    }

    void HandleMessage(string message) => HandleBinary(Encoding.UTF8.GetBytes(message));

    void HandleBinary(byte[] data) => OnResponse?.Invoke(this, new() { Url = ConnectionUrl, Data = data });

    /// <summary>The socket closes itself after an error.</summary>
    void HandleError(string message, int code)
    {
        LuminaAnswers.LogWebsocketError(code, message);
        // An attempt that fails becomes Disconnected before OnError is raised, so a listener may
        // call Connect at once. An open connection keeps its state until HandleClosed runs.
        if (m_state != ConnectionState.Connected) m_state = ConnectionState.Disconnected;
        OnError?.Invoke(this, new() { Url = ConnectionUrl, Error = message, ErrorCode = code });
    }

    void HandleClosed()
    {
        m_timeout.Cancel();
        // Set before the event, so that a listener can reconnect from within OnDisconnected; in
        // the Connected state, Connect would refuse.
        m_state = ConnectionState.Disconnected;
        ErrorTracking.Log("WebSocket connection closed");
        OnDisconnected?.Invoke(this, new() { Url = ConnectionUrl });
    }
}
