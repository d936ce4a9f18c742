using Tarvenor.Net;

namespace Tarvenor.Model.Mails;

/// Reads, writes and deletes mails.
public interface IMessageService : IService
{
    Promise Create(string subject, string body, List<string> recipients);
    Promise CreateAllianceMail(string subject, string body, int allianceId);
    Promise<Resp.Message> Read(long messageId);
    /// Marks mails as read without loading them.
    Promise<Resp.Message> Read(List<long> messageIds);
    Promise<Resp.Message> ReadAllExcept(List<long> messageIds);
    Promise<Resp.MessageId> Delete(long messageId);
    Promise Delete(List<long> messageIds);
    Promise DeleteAll();
    Promise DeleteAllExcept(List<long> messageIds);
    Promise<Resp.MessageHeaderList> List(int start, int count);
    Promise<Resp.Message> ClaimRewards(long messageId);
    /// Complains about a mail.
    void Report(long messageId, string reason);
}
