namespace Tarvenor.Net.Channels;

/// A source of responses or pushes.
public interface IResponder
{
    event CommunicationSuccessHandler? OnResponse;
    event CommunicationFailureHandler? OnError;
    void Destroy();
}
