/*
 * Plays the mail server from memory, with received mails in Received and written ones in Sent.
 * Reading and deleting go through Received, which reports the new counts through
 * CountChangedSignal. Orders for a single mail refuse an unknown ID and also dispatch the mail or
 * its ID; orders for several pass over unknown IDs and send only the counts. The signals are
 * injected after construction, so they must be set before the first order.
 */
using Tarvenor.Frame.Services;

namespace Tarvenor.Model.Mails;

/// <summary>Offline double of the mail service. It holds the received mails itself, and sends nothing to anybody.</summary>
public sealed class FakeMessageService : FakeService, IMessageService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Message), typeof(Resp.MessageHeaderList), typeof(Resp.MessageCount)];

    /// <summary>
    /// The lambdas look up CountChangedSignal only when they are called, because it is still null
    /// while the constructor runs. Filling the list is harmless in this respect: a plain Add does
    /// not report counts.
    /// </summary>
    public FakeMessageService() => Received = new(
        message => message.header!.id, message => message.header!.read, message => message.header!.read = true,
        (unread, read) => CountChangedSignal!.Dispatch(unread, read))
    {
        Sample(2, "Welcome, neighbour"),
        Sample(1, "Grain for bricks"),
    };

    [Inject] public MessageServiceListResponseSignal ListSignal { get; set; }
    [Inject] public MessageServiceResponseSignal ResponseSignal { get; set; }
    [Inject] public MessageServiceCountChangedSignal CountChangedSignal { get; set; }
    [Inject] public MessageServiceDeleteResponseSignal DeleteSignal { get; set; }

    public List<Resp.Message> Sent { get; } = [];
    public OfflineMessages<Resp.Message> Received { get; }

    public override string ServiceName => "messages";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise Create(string subject, string body, List<string> recipients)
    {
        // Only mails to named people need recipients; alliance mails go past this check and carry
        // the alliance ID instead.
        if (recipients.Count == 0) return Refuse("List of recipients is empty", "create");
        // The recipients are copied, so a caller who reuses the list does not change the sent
        // mail.
        return Create(body, new() { subject = subject, recipients = [.. recipients] });
    }

    public Promise CreateAllianceMail(string subject, string body, int allianceId) => Create(body, new() { subject = subject, toAllianceId = allianceId });

    public Promise<Resp.Message> Read(long messageId)
    {
        if (Received.Find(messageId) is not { } message) return Refuse<Resp.Message>(messageId, "read");
        // Marked before the dispatch, so that listeners get the mail as already read. It is the
        // stored object itself, not a copy.
        Received.MarkRead(id => id == messageId);
        ResponseSignal.Dispatch(message);
        return Answer(message);
    }

    public Promise<Resp.Message> Read(List<long> messageIds)
    {
        Received.MarkRead(messageIds.Contains);
        return Answer(new Resp.Message());
    }

    public Promise<Resp.Message> ReadAllExcept(List<long> messageIds)
    {
        // An empty list of exceptions marks all mails as read.
        Received.MarkRead(id => !messageIds.Contains(id));
        return Answer(new Resp.Message());
    }

    public Promise<Resp.MessageId> Delete(long messageId)
    {
        if (Received.Find(messageId) == null) return Refuse<Resp.MessageId>(messageId, "delete");
        var answer = new Resp.MessageId { id = messageId };
        // Sent before the removal, so the mail can still be found in Received at that moment. The
        // new counts follow with the removal.
        DeleteSignal.Dispatch(answer);
        Received.Delete(id => id == messageId);
        return Answer(answer);
    }

    public Promise Delete(List<long> messageIds) => DeleteWhere(messageIds.Contains);
    public Promise DeleteAll() => DeleteWhere(_ => true);
    /// <summary>
    /// With an empty list this does the same as DeleteAll.
    /// </summary>
    public Promise DeleteAllExcept(List<long> messageIds) => DeleteWhere(id => !messageIds.Contains(id));

    /// <summary>Answers with all mails, whatever the range.</summary>
    public Promise<Resp.MessageHeaderList> List(int start, int count)
    {
        // The list is new, but the headers in it are the stored ones, so a mail read later shows
        // as read there too.
        var list = new Resp.MessageHeaderList { headers = [.. Received.Select(message => message.header!)] };
        ListSignal.Dispatch(list);
        return Answer(list);
    }

    public Promise<Resp.Message> ClaimRewards(long messageId)
    {
        // A mail must exist and be claimable; either failure gives the same refusal. Clearing the
        // flag below makes a second claim fail.
        if (Received.Find(messageId) is not { header.claimable: true } message) return Refuse<Resp.Message>(messageId, "claim");
        message.header.claimable = false;
        ResponseSignal.Dispatch(message);
        return Answer(message);
    }

    public void Report(long messageId, string reason) => AnswerEmpty();

    /// <summary>
    /// Both samples have the same sending time, so their order rests on the initializer alone,
    /// which has to name the newest first.
    /// </summary>
    static Resp.Message Sample(long id, string subject) => new()
    {
        header = new() { id = id, subject = subject, sent = 1_767_500_000, sender = new() { id = 8, name = "Hatmehit" }, recipients = ["Neferu"] },
        body = "My caravans could bring you some every morning.",
    };

    /// <summary>
    /// Both kinds of mail end here. Only the length of the subject counts, so one made of blanks
    /// passes.
    /// </summary>
    Promise Create(string body, Shr.MessageHeader header)
    {
        if (header.subject.Length == 0) return Refuse("Messages with an empty subject are not allowed", "create");
        Sent.Add(new() { header = header, body = body });
        return AnswerEmpty();
    }

    /// <summary>
    /// Sends no DeleteSignal, so listeners learn of a bulk deletion only from the counts.
    /// </summary>
    Promise DeleteWhere(Predicate<long> isMeant)
    {
        Received.Delete(isMeant);
        return AnswerEmpty();
    }

    Promise Refuse(string message, string method)
    {
        ShowException(message, method);
        return new();
    }

    /// <summary>
    /// For orders that name one mail by ID; the overload above takes a text of its own.
    /// </summary>
    Promise<T> Refuse<T>(long id, string method)
    {
        ShowException($"Message with ID {id} does not exist", method);
        return new();
    }
}
