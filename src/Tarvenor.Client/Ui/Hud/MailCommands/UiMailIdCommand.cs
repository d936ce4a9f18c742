namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Base class for commands about one mail, system mail or report.</summary>
public abstract class UiMailIdCommand : UiMailCommand
{
    [Inject] public long MailId { get; set; }
}
