/*
 * Keeps system mails in memory; the list starts empty, and the orders here only read, mark and
 * remove. Unlike the services for mails and reports, it refuses nothing: an unknown ID changes no
 * mail and still gets an answer. Marking and deleting report the new counts through
 * CountChangedSignal, which must be injected before the first order.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.Mails;

namespace Tarvenor.Model.SystemMails;

/// <summary>Offline double of the service for system mails. It holds the mails itself.</summary>
public sealed class FakeSystemMessageService : FakeService, ISystemMessageService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.SystemMailHeaderList), typeof(Resp.SystemMailCount), typeof(Resp.SystemMailId)];

    /// <summary>
    /// The signal is looked up at each report of the counts, because it is injected only after
    /// construction.
    /// </summary>
    public FakeSystemMessageService() => Received = new(
        message => message.header!.id, message => message.header!.read, message => message.header!.read = true,
        (unread, read) => CountChangedSignal!.Dispatch(unread, read));

    [Inject] public SystemMessageServiceListResponseSignal ListSignal { get; set; }
    [Inject] public SystemMessageServiceCountChangedSignal CountChangedSignal { get; set; }
    /// <summary>
    /// The same signal type as for ordinary mails, so an opened system mail reaches the same kind
    /// of listener.
    /// </summary>
    [Inject] public MessageServiceResponseSignal ResponseSignal { get; set; }

    public OfflineMessages<Resp.Message> Received { get; }

    public override string ServiceName => "systemmails";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise Read(long mailId)
    {
        Received.MarkRead(id => id == mailId);
        // Follows the marking, so the mail arrives as read. For an unknown ID only the counts are
        // sent.
        if (Received.Find(mailId) is { } message) ResponseSignal.Dispatch(message);
        return AnswerEmpty();
    }

    public Promise<Resp.SystemMailId> Delete(long mailId)
    {
        // Deleting the same mail twice is no error; the second call removes nothing and repeats
        // the counts.
        Received.Delete(id => id == mailId);
        return Answer(new Resp.SystemMailId { id = mailId });
    }

    public Promise DeleteAll()
    {
        Received.Delete(_ => true);
        return AnswerEmpty();
    }

    /// <summary>Answers with all mails, whatever the range.</summary>
    public Promise<Resp.SystemMailHeaderList> List(int start, int count)
    {
        var list = new Resp.SystemMailHeaderList { headers = [.. Received.Select(message => message.header!)] };
        ListSignal.Dispatch(list);
        return Answer(list);
    }

    /// <summary>
    /// The total of read and unread mails, whereas CountChangedSignal gets them apart.
    /// </summary>
    public Promise<Resp.SystemMailCount> Count() => Answer(new Resp.SystemMailCount { count = Received.Count });
}
