namespace Tarvenor.Net.Push;

public delegate void WebSocketConnectedHandler();
public delegate void WebSocketClosedHandler();
/// <param name="code">An HTTP status, a close code, or −1.</param>
public delegate void WebSocketErrorHandler(string message, int code);
public delegate void WebSocketMessageHandler(string message);
public delegate void WebSocketBinaryHandler(byte[] data);
