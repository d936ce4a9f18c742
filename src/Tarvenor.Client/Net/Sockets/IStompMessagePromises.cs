namespace Tarvenor.Net.Sockets;

/// What becomes of one frame. A callback that is added too late is never called.
public interface IStompMessagePromises
{
    /// Is told whether the frame was handed to the socket.
    IStompMessagePromises OnSent(Action<bool> callback);
    IStompMessagePromises OnSuccess(Action<IStompMessage> callback);
    IStompMessagePromises OnError(Action<IStompMessage> callback);
}
