using Tarvenor.Net;

namespace Tarvenor.Model;

/// <summary>A list of messages, of which only some are loaded. Ids and indexes are -1 for messages that are not.</summary>
public interface IMessageModel
{
    int GetUnreadCount();
    /// <summary>All messages on the server, loaded or not.</summary>
    int GetCount();
    int GetIndex(long id);
    long GetId(int index);
    long GetPrevId(long id);
    long GetNextId(long id);
    void GetAllIds(HashSet<long> ids);
    /// <summary>Returns true if messages of the wanted window have to be requested, and which ones.</summary>
    bool GetNeededUpdateRange(int wantedStart, int wantedCount, out int neededStart, out int neededCount);

    bool RemoveMessage(long id);
    void RemoveMessages(ICollection<long> ids);
    bool RemoveAllMessagesExcept(ICollection<long> ids);
    /// <summary>Runs `remove`, which takes messages out before the server has deleted them. The returned action takes that back.</summary>
    Action<AnswerFailure> RemoveForNow(Action remove);
}

/// <summary>A list of messages of one type.</summary>
public interface IMessageModel<TMessage> : IMessageModel where TMessage : class
{
    TMessage? GetMessage(long id);
    TMessage? GetMessage(int index);
}
