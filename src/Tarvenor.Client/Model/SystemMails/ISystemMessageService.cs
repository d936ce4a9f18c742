namespace Tarvenor.Model.SystemMails;

/// Reads and deletes the system's mails.
public interface ISystemMessageService
{
    Promise<Resp.SystemMailCount> Count();
}
