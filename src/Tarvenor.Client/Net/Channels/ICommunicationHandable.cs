namespace Tarvenor.Net.Channels;

/// Switches its handlers on and off with itself.
public interface ICommunicationHandable
{
    bool AddHandler(ICommunicationHandler handler);
    bool RemoveHandler(ICommunicationHandler handler);
}
