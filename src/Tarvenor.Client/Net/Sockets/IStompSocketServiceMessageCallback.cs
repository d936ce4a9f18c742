/*
 * Receives the STOMP frames of the plugin it is registered for.
 */
namespace Tarvenor.Net.Sockets;

public interface IStompSocketServiceMessageCallback
{
    void OnStompFrameReceived(IStompMessage frame);
}
