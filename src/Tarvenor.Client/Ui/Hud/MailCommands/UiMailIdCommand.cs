namespace Tarvenor.Ui.Hud.MailCommands;

/// Base class for commands about one mail, system mail or report.
public abstract class UiMailIdCommand : UiMailCommand
{
    [Inject] public long MailId { get; set; }
}
