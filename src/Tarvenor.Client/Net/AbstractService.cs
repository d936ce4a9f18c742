/*
 * Gives services a list of callbacks that each serve a single response, and serialization through
 * the gateway's data factory. Queued callbacks run only when a subclass calls
 * ProcessOneTimeCallbacks, in the order in which they were added.
 */
namespace Tarvenor.Net;

/// <summary>Base class of the services of all servers.</summary>
public abstract class AbstractService : IService
{
    readonly List<CallbackResponseHandler> m_oneTimeCallbacks = [];

    public abstract IServerGateway Gateway { get; set; }
    public abstract string ServiceName { get; }
    public abstract IReadOnlyList<Type>? AssociatedResponses { get; }

    public virtual bool IsFree => true;
    public virtual bool IsVital => false;

    public virtual void AddOneTimeCallback(CallbackResponseHandler callback)
    {
        // A callback that is already waiting is not added twice, so it runs once per response.
        if (!m_oneTimeCallbacks.Contains(callback)) m_oneTimeCallbacks.Add(callback);
    }

    public virtual void RemoveOneTimeCallback(CallbackResponseHandler callback) => m_oneTimeCallbacks.Remove(callback);

    public abstract void HandleCommunication(object? response, ServerActionType actionType, Headers? headers, string url, bool isNotification);
    public abstract bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments);
    public abstract void HandleException(object exception);

    protected byte[] Serialize(object message) => Gateway.GameDataFactory.Serialize(message);

    /// <summary>Callbacks that are added during the call wait for the next response.</summary>
    protected void ProcessOneTimeCallbacks(object? response)
    {
        // The count is taken beforehand: if the first of 2 callbacks adds a third, 2 run and the
        // third stays. The second condition covers callbacks that remove others.
        for (int left = m_oneTimeCallbacks.Count; left > 0 && m_oneTimeCallbacks.Count > 0; left--)
        {
            var callback = m_oneTimeCallbacks[0];
            // Removed before the call, so that a callback can add itself again for the next
            // response.
            m_oneTimeCallbacks.RemoveAt(0);
            callback(response);
        }
    }
}
