namespace Tarvenor.Net.Serialization;

/// <summary>Receives the outcome of one asynchronous read.</summary>
public interface ITvSerializerState
{
    void OnSuccess(ITvSerializable serializable);
    void OnFailed();
}
