/*
 * Connects each mail signal to the command that carries it out, so that screens only dispatch
 * signals and need not know the services. Single messages, chosen sets, all but a set, and whole
 * boxes have separate signals, because their commands take different input.
 */
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>Binds what the screens ask to be done with mails and reports.</summary>
public sealed class MailCommandBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<UiReadMailSignal, UiReadMailIdCommand>();
        commands.Bind<UiMarkMailsAsReadSignal, UiMarkMailsAsReadCommand>();
        commands.Bind<UiMarkAllMailsExceptAsReadSignal, UiMarkAllMailsExceptAsReadCommand>();
        commands.Bind<UiDeleteMailSignal, UiDeleteMailIdCommand>();
        commands.Bind<UiDeleteMailsSignal, UiDeleteMailsIdCommand>();
        commands.Bind<UiDeleteAllMailsExceptSignal, UiDeleteAllMailsExceptIdCommand>();
        commands.Bind<UiDeleteAllMailsSignal, UiDeleteAllMailsCommand>();
    }
}
