namespace Tarvenor.Net.Sockets;

/// <summary>Callbacks for the outcome of one sent frame. A callback that is added after the event is never called.</summary>
public interface IStompMessagePromises
{
    /// <summary>The argument tells whether the frame was handed to the socket.</summary>
    IStompMessagePromises OnSent(Action<bool> callback);
    IStompMessagePromises OnSuccess(Action<IStompMessage> callback);
    IStompMessagePromises OnError(Action<IStompMessage> callback);
}
