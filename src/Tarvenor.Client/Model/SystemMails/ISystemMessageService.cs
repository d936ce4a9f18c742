using Tarvenor.Net;

namespace Tarvenor.Model.SystemMails;

/// <summary>Reads and deletes the mails of the game itself.</summary>
public interface ISystemMessageService : IService
{
    /// <summary>The content arrives as a push of the mail service.</summary>
    Promise Read(long mailId);
    Promise<Resp.SystemMailId> Delete(long mailId);
    Promise DeleteAll();
    Promise<Resp.SystemMailHeaderList> List(int start, int count);
    Promise<Resp.SystemMailCount> Count();
}
