/*
 * Sends each mail request under its method name, and sorts the answers by record type into signals
 * and promises. Requests about one mail share an id record, those about several share m_ids, and
 * pages of the list share a range record, so each call overwrites the values of the one before.
 * Writing and reporting build new records instead. HandleResponse informs the listeners first and
 * then resolves the promise, and it also resolves it when an answer has no signal of its own.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Mails;

/// <summary>Sends the requests about mails and passes on what the server says about them.</summary>
public sealed class MessageService : TvService, IMessageService
{
    /// <summary>
    /// These strings are sent to the server as method names, so changing one changes the request,
    /// not just a label.
    /// </summary>
    const string METHOD_CREATE = "create", METHOD_READ = "read", METHOD_DELETE = "delete", METHOD_DELETE_ALL = "delete_all";
    const string METHOD_DELETE_ALL_EXCEPT = "delete_all_except", METHOD_DELETE_BY_IDS = "delete_by_ids", METHOD_MARK_READ_BY_IDS = "mark_read_by_ids";
    const string METHOD_MARK_ALL_READ_EXCEPT_BY_IDS = "mark_all_read_except_by_ids", METHOD_LIST_RANGE = "list";
    const string METHOD_CLAIM = "claim", METHOD_REPORT = "report";

    static readonly Type[] m_associatedResponses =
        [typeof(Resp.Message), typeof(Resp.MessageHeaderList), typeof(Resp.MessageCount), typeof(Resp.MessageId)];

    /// <summary>
    /// Shared by Read, Delete and ClaimRewards for a single mail, and filled by With just before
    /// sending.
    /// </summary>
    readonly Req.MessageId m_messageId = new();
    readonly Req.MessageRange m_rangeRequest = new();
    readonly MessageIdsRequest m_ids = new();

    /// <summary>
    /// Reading a single mail, creating, claiming and reporting are not in this list. A new method
    /// stays outside it until its name is added.
    /// </summary>
    public MessageService() => AllowedConcurrentMethods =
    [
        METHOD_LIST_RANGE, METHOD_DELETE, METHOD_DELETE_ALL, METHOD_DELETE_BY_IDS,
        METHOD_MARK_READ_BY_IDS, METHOD_DELETE_ALL_EXCEPT, METHOD_MARK_ALL_READ_EXCEPT_BY_IDS,
    ];

    [Inject] public MessageServiceListResponseSignal ListSignal { get; set; }
    [Inject] public MessageServiceResponseSignal ResponseSignal { get; set; }
    [Inject] public MessageServiceCountChangedSignal CountChangedSignal { get; set; }
    [Inject] public MessageServiceDeleteResponseSignal DeleteSignal { get; set; }

    public override string ServiceName => "messages";
    public override IReadOnlyList<Type> AssociatedResponses => m_associatedResponses;

    /// <summary>
    /// Alliance id 0 marks a mail to named recipients. A mail to an alliance does the reverse: it
    /// has an id and an empty recipient list.
    /// </summary>
    public Promise Create(string subject, string body, List<string> recipients) => Create(subject, body, recipients, allianceId: 0);
    public Promise CreateAllianceMail(string subject, string body, int allianceId) => Create(subject, body, [], allianceId);
    public Promise<Resp.Message> Read(long messageId) => Ask<Resp.Message>(METHOD_READ, With(messageId));
    /// <summary>
    /// The answer is typed as a mail, although the request only marks mails as read. For an empty
    /// list m_ids gives null, and the request is still made, without ids. This holds for the other
    /// methods that take a list as well.
    /// </summary>
    public Promise<Resp.Message> Read(List<long> messageIds) => SendRequest<Resp.Message>(METHOD_MARK_READ_BY_IDS, m_ids.With(messageIds));
    public Promise<Resp.Message> ReadAllExcept(List<long> messageIds) => SendRequest<Resp.Message>(METHOD_MARK_ALL_READ_EXCEPT_BY_IDS, m_ids.With(messageIds));
    public Promise<Resp.MessageId> Delete(long messageId) => SendRequest<Resp.MessageId>(METHOD_DELETE, With(messageId));
    public Promise Delete(List<long> messageIds) => SendRequest(METHOD_DELETE_BY_IDS, m_ids.With(messageIds));
    public Promise DeleteAll() => SendRequest(METHOD_DELETE_ALL);
    public Promise DeleteAllExcept(List<long> messageIds) => SendRequest(METHOD_DELETE_ALL_EXCEPT, m_ids.With(messageIds));
    public Promise<Resp.Message> ClaimRewards(long messageId) => SendRequest<Resp.Message>(METHOD_CLAIM, With(messageId));
    /// <summary>
    /// Returns no promise, so the caller cannot wait for the outcome here. MailOrders.Report
    /// supplies a callback through its OrderSender instead.
    /// </summary>
    public void Report(long messageId, string reason) => SendRequest(METHOD_REPORT, new Req.AffrontReport { id = messageId, reason = reason });

    /// <summary>
    /// Start counts from the beginning of the list and count limits the page.
    /// MessageListReceivedCommand places the page by the offset in the answer, not by this start.
    /// </summary>
    public Promise<Resp.MessageHeaderList> List(int start, int count)
    {
        m_rangeRequest.offset = start;
        m_rangeRequest.limit = count;
        return Ask<Resp.MessageHeaderList>(METHOD_LIST_RANGE, m_rangeRequest);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.MessageHeaderList list:
                // The signal goes out before the promise resolves, so its listeners hear of the
                // page before the caller continues.
                ListSignal.Dispatch(list);
                ResolvePromise(list);
                break;
            case Resp.Message message:
                ResponseSignal.Dispatch(message);
                ResolvePromise(message);
                break;
            case Resp.MessageCount count:
                // Both numbers are passed by position: unread first, then read.
                CountChangedSignal.Dispatch(count.countUnread, count.countRead);
                ResolvePromise(count);
                break;
            // An id means a deleted mail only when the action is DELETE. With any other action it
            // falls to the default below, so no mail is removed from the list.
            case Resp.MessageId id when action == ServerActionType.DELETE:
                DeleteSignal.Dispatch(id);
                ResolvePromise(id);
                break;
            default:
                // Catches null and any record without a case above. A request whose answer has no
                // content still completes, and its caller is not left waiting.
                ResolvePromise();
                break;
        }
    }

    /// <summary>
    /// Both kinds of mail end here. The header and the request are new for each mail, so no
    /// recipients from an earlier one can remain.
    /// </summary>
    Promise Create(string subject, string body, List<string> recipients, int allianceId)
    {
        var header = new Shr.MessageHeader { subject = subject, toAllianceId = allianceId };
        // Copies the names, so the caller may change its own list afterwards.
        header.recipients.AddRange(recipients);
        return SendRequest(METHOD_CREATE, new Req.Message { header = header, body = body });
    }

    /// <summary>
    /// Returns the shared record, not a new one. The result is meant to be sent at once, since the
    /// next call changes its id.
    /// </summary>
    Req.MessageId With(long messageId)
    {
        m_messageId.id = messageId;
        return m_messageId;
    }
}
