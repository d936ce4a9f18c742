using Tarvenor.Frame.Application;
using Tarvenor.Net;

namespace Tarvenor.Frame.Services;

/// <summary>The base of offline doubles: services that answer at once and without a server. The game binds none of them;
/// the gallery and developers do.</summary>
public abstract class FakeService : IService
{
    readonly List<CallbackResponseHandler> m_oneTimeCallbacks = [];

    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    public abstract string ServiceName { get; }
    public abstract IReadOnlyList<Type>? AssociatedResponses { get; }

    public bool IsFree => true;
    public bool IsVital => false;

    public void AddOneTimeCallback(CallbackResponseHandler callback)
    {
        if (!m_oneTimeCallbacks.Contains(callback)) m_oneTimeCallbacks.Add(callback);
    }

    public void RemoveOneTimeCallback(CallbackResponseHandler callback) => m_oneTimeCallbacks.Remove(callback);

    public void HandleCommunication(object? response, ServerActionType actionType, Headers? headers, string url, bool isNotification)
    {
        var callbacks = m_oneTimeCallbacks.ToArray();
        m_oneTimeCallbacks.Clear();
        foreach (var callback in callbacks) callback(response);
    }

    public bool HandleFailure(string url, string error, int errorCode, byte[]? message, Dictionary<string, string>? arguments) => false;
    public void HandleException(object exception) { }

    /// <summary>Ends a successful call. An order that made the call counts as done; without this it counts as refused.</summary>
    protected Promise<T> Answer<T>(T response)
    {
        AnswerWatch.NoteAnsweredOffline(ServiceName, response);
        return Promise<T>.Done(response);
    }

    /// <summary>As above, for a call whose answer is empty.</summary>
    protected Promise AnswerEmpty()
    {
        AnswerWatch.NoteAnsweredOffline(ServiceName, null);
        return Promise.Done();
    }

    /// <summary>Tells the player of a refusal.</summary>
    protected void ShowException(string message, string methodName) => GameErrorSignal.Dispatch(new(
        "Game Exception", $"Fake Server exception - '{message}' for method '{methodName}'", Localize: false, IsFatal: false, "", GameErrorCallbackType.None));
}
