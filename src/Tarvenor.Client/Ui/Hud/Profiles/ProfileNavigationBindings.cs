/*
 * Ties two signals to their commands, one for a known player id and one for a name, so senders
 * need not know the dialog.
 */
using Tarvenor.Frame;
using Tarvenor.Model.PlayerProfiles;

namespace Tarvenor.Ui.Hud.Profiles;

/// <summary>Binds the commands that open a player's profile.</summary>
public sealed class ProfileNavigationBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<UiOpenPlayerProfileByIdSignal, OpenPlayerProfileByIdCommand>();
        commands.Bind<UiOpenPlayerProfileByNameSignal, OpenPlayerProfileByNameCommand>();
    }
}
