namespace Tarvenor.Net.Channels;

/// Enables its handlers when it opens and disables them when it closes.
public interface ICommunicationHandable
{
    bool AddHandler(ICommunicationHandler handler);
    bool RemoveHandler(ICommunicationHandler handler);
}
