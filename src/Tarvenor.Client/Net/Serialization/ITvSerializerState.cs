namespace Tarvenor.Net.Serialization;

/// Receives the outcome of one asynchronous read.
public interface ITvSerializerState
{
    void OnSuccess(ITvSerializable serializable);
    void OnFailed();
}
