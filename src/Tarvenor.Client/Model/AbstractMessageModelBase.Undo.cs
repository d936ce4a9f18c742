using Tarvenor.Net;

namespace Tarvenor.Model;

public abstract partial class AbstractMessageModelBase<TMessage, TUpdateSignal, TUnreadIncreasedSignal, THeader>
{
    int m_changes;

    /// <summary>Runs `remove`, which takes messages out before the server has deleted them. The returned action takes that back.
    /// It restores the list if the server has refused and nothing has changed the list since. Otherwise all of it is loaded again.</summary>
    public Action<AnswerFailure> RemoveForNow(Action remove)
    {
        var before = m_currentMessages.ToArray();
        remove();
        int changes = m_changes;
        return failure =>
        {
            bool isUnchanged = changes == m_changes && failure.Kind is (AnswerFailureKind.Refused or AnswerFailureKind.GameError);
            if (!isUnchanged)
            {
                StartOver();
                return;
            }
            m_currentMessages.Clear();
            m_currentMessages.AddRange(before);
            RaiseUpdate();
        };
    }
}
