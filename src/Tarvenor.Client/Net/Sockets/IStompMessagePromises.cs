namespace Tarvenor.Net.Sockets;

/// Callbacks for the outcome of one sent frame. A callback that is added after the event is never called.
public interface IStompMessagePromises
{
    /// The argument tells whether the frame was handed to the socket.
    IStompMessagePromises OnSent(Action<bool> callback);
    IStompMessagePromises OnSuccess(Action<IStompMessage> callback);
    IStompMessagePromises OnError(Action<IStompMessage> callback);
}
