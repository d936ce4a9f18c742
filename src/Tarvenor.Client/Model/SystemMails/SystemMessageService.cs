/*
 * Sends the requests about system mails and handles their answers in one place. HandleResponse
 * raises the signal that belongs to the type of the answer and then resolves the promise with the
 * same object, so a result reaches both the bound commands and the caller.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.SystemMails;

/// <summary>Sends the requests about system mails and passes on what the server says about them.</summary>
public sealed class SystemMessageService : TvService, ISystemMessageService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.SystemMailHeaderList), typeof(Resp.SystemMailCount), typeof(Resp.SystemMailId)];

    /// <summary>
    /// Both request objects are reused, so every call has to fill them before sending.
    /// </summary>
    readonly Req.MessageId m_messageId = new();
    readonly Req.MessageRange m_range = new();

    /// <summary>
    /// All methods of this service except "read" are listed.
    /// </summary>
    public SystemMessageService() => AllowedConcurrentMethods = ["list", "delete", "delete_all", "count"];

    [Inject] public SystemMessageServiceListResponseSignal ListSignal { get; set; }
    [Inject] public SystemMessageServiceCountChangedSignal CountChangedSignal { get; set; }
    [Inject] public SystemMessageServiceDeleteResponseSignal DeleteSignal { get; set; }

    public override string ServiceName => "systemmails";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise Read(long mailId) => Ask("read", With(mailId));
    public Promise<Resp.SystemMailId> Delete(long mailId) => SendRequest<Resp.SystemMailId>("delete", With(mailId));
    public Promise DeleteAll() => SendRequest("delete_all");
    public Promise<Resp.SystemMailCount> Count() => Ask<Resp.SystemMailCount>("count");

    public Promise<Resp.SystemMailHeaderList> List(int start, int count)
    {
        m_range.offset = start;
        m_range.limit = count;
        return Ask<Resp.SystemMailHeaderList>("list", m_range);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // In each typed case the signal comes before the promise, so that its handlers run ahead
        // of the waiting caller.
        switch (response)
        {
            case Resp.SystemMailHeaderList list:
                ListSignal.Dispatch(list);
                ResolvePromise(list);
                break;
            case Resp.SystemMailCount count:
                // Unread comes first, then read. Both are numbers, so a swap could go unnoticed.
                CountChangedSignal.Dispatch(count.countUnread, count.countRead);
                ResolvePromise(count);
                break;
            case Resp.SystemMailId id:
                DeleteSignal.Dispatch(id);
                ResolvePromise(id);
                break;
            // Anything else, null included, only resolves the promise. That is enough for Read and
            // DeleteAll, whose promises carry no value.
            default:
                ResolvePromise();
                break;
        }
    }

    /// <summary>
    /// Read and Delete share this one object, so the returned message holds its id only until the
    /// next call.
    /// </summary>
    Req.MessageId With(long mailId)
    {
        m_messageId.id = mailId;
        return m_messageId;
    }
}
