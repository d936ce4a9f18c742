namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Base class for commands about several mails or reports. System mails can only be read and deleted one by one, or all deleted.</summary>
public abstract class UiMailIdsCommand : UiMailCommand
{
    [Inject] public HashSet<long> MailIds { get; set; }

    public override void Execute()
    {
        if (MailType != UiMailType.SystemMail) Execute([.. MailIds], isMail: MailType == UiMailType.Mail);
    }

    protected abstract void Execute(List<long> ids, bool isMail);
}
