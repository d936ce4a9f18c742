/*
 * Lists the requests about mails; answers also reach the models through the signals that
 * MessageService dispatches. MailOrders wraps writing, claiming and reporting.
 */
using Tarvenor.Net;

namespace Tarvenor.Model.Mails;

/// <summary>Reads, writes and deletes mails.</summary>
public interface IMessageService : IService
{
    Promise Create(string subject, string body, List<string> recipients);
    Promise CreateAllianceMail(string subject, string body, int allianceId);
    Promise<Resp.Message> Read(long messageId);
    /// <summary>Marks mails as read without loading them.</summary>
    Promise<Resp.Message> Read(List<long> messageIds);
    /// <summary>
    /// The ids name the mails to leave alone, the opposite of Read with a list.
    /// </summary>
    Promise<Resp.Message> ReadAllExcept(List<long> messageIds);
    Promise<Resp.MessageId> Delete(long messageId);
    Promise Delete(List<long> messageIds);
    Promise DeleteAll();
    /// <summary>
    /// Here too the ids are those to keep, so mixing this up with Delete deletes the wrong mails.
    /// </summary>
    Promise DeleteAllExcept(List<long> messageIds);
    Promise<Resp.MessageHeaderList> List(int start, int count);
    Promise<Resp.Message> ClaimRewards(long messageId);
    /// <summary>Complains about a mail.</summary>
    void Report(long messageId, string reason);
}
