namespace Tarvenor.Net.Channels;

/// An extension of a channel, such as automatic reconnects. Both methods return false if nothing has changed.
public interface ICommunicationHandler
{
    bool Enable();
    bool Disable();
}
