namespace Tarvenor.Net.Channels;

/// <summary>A source of responses or pushes.</summary>
public interface IResponder
{
    event CommunicationSuccessHandler? OnResponse;
    event CommunicationFailureHandler? OnError;
    void Destroy();
}
