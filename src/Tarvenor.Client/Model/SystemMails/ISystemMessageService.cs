using Tarvenor.Net;

namespace Tarvenor.Model.SystemMails;

/// Reads and deletes the mails of the game itself.
public interface ISystemMessageService : IService
{
    /// The content arrives as a push of the mail service.
    Promise Read(long mailId);
    Promise<Resp.SystemMailId> Delete(long mailId);
    Promise DeleteAll();
    Promise<Resp.SystemMailHeaderList> List(int start, int count);
    Promise<Resp.SystemMailCount> Count();
}
