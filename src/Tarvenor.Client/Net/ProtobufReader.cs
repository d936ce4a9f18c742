/*
 * Turns a received body and its headers into the objects that are handed on to the gateway. `Read`
 * chooses by header: a response type gives one message, a notification type gives one object per
 * readable entry, and anything else stays raw bytes. Both decoding paths go through `Deserialize`,
 * which throws when the factory returns null.
 */
using Tarvenor.Services.Logging;

namespace Tarvenor.Net;

/// <summary>Decodes the game server's bodies: a single message for a response, a list of messages for a push. Thread-safe.</summary>
sealed class ProtobufReader(IGameDataFactory gameDataFactory, ResponseObjectPoolManager pool)
{
    const string PROTOBUF_HEADER_NAME = "X-PROTOBUF-MESSAGE";
    const string NOTIFICATION_HEADER_NAME = "_msg_type_name_";

    /// <summary>The types whose body may be empty, because they contain only a list. For any other type an empty body means lost data.</summary>
    static readonly HashSet<Type> s_mayBeEmpty =
    [
        typeof(Resp.AllianceResourceList),
        typeof(Resp.AllianceGifts),
        typeof(Resp.AllianceShopHistoryList),
        typeof(Resp.HelpRequestListOwn),
        typeof(Shr.InviteRequests),
        typeof(Resp.CohortiaTestGroups),
        typeof(Shr.AllianceList),
        typeof(Resp.CrmContentList),
        typeof(Resp.PaymentProductList),
    ];

    /// <summary>
    /// Returns null only for an empty body that neither header path has turned into objects.
    /// </summary>
    public ResponseObjectData[]? Read(byte[] data, Headers headers, string url)
    {
        if (headers.GetValueOrDefault(PROTOBUF_HEADER_NAME) is { Length: > 0 } type) return [new(ReadAnswer(type, data, url))];
        // `ReadPush` returns null for an empty list or a message of another type; the body is then
        // passed on as raw bytes.
        if (headers.GetValueOrDefault(NOTIFICATION_HEADER_NAME) is { Length: > 0 } listType && ReadPush(listType, data) is { } push) return push;
        return data.Length > 0 ? [new(data)] : null;
    }

    object ReadAnswer(string type, byte[] data, string url)
    {
        object message = Deserialize(type, data);
        // Checked after decoding, because the set holds message types and the header holds only a
        // name.
        if (data.Length == 0 && !s_mayBeEmpty.Contains(message.GetType())) throw new UnexpectedZeroLengthProtobufException(url, type);
        return message;
    }

    ResponseObjectData[]? ReadPush(string listType, byte[] data)
    {
        if (Deserialize(listType, data) is not Resp.NotificationList list || list.notification.Count == 0) return null;
        var push = new List<ResponseObjectData>(list.notification.Count);
        foreach (var notification in list.notification) ReadNotification(notification, push);
        // Recycled only now, because the loop above still reads the list's entries.
        pool.RecycleObject(listType, list);
        return [.. push];
    }

    /// <summary>Logs and skips an invalid entry, and keeps the others.</summary>
    void ReadNotification(Resp.Notification notification, List<ResponseObjectData> push)
    {
        try
        {
            // Any action other than DELETE is treated as SAVE.
            var action = notification.actionType == Shr.ActionType.ActionType_DELETE ? ServerActionType.DELETE : ServerActionType.SAVE;
            // Missing data is decoded as an empty body, without the check that `ReadAnswer` makes.
            push.Add(new(Deserialize(notification.type, notification.data ?? []), action, IsNotification: true));
        }
        catch (Exception e)
        {
            Logger.Error(this, $"A pushed {notification.type} cannot be read: {e}", Logger.FilterGroup.CommunicationLayer);
        }
    }

    object Deserialize(string type, byte[] data) =>
        gameDataFactory.Deserialize(type, data) ?? throw new InvalidDataException($"There is no message \"{type}\"");
}
