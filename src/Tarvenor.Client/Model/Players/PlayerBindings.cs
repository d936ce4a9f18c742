/*
 * Binds the signals for the player's info, his power and the assigned titles each to a command
 * that handles the news, and maps the player's model and the service beside them.
 */
namespace Tarvenor.Model.Players;

/// <summary>The player: name, alliance, power, palace, VIP.</summary>
public sealed class PlayerBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<PlayerServicePlayerInfoChangedSignal, PlayerInfoModelUpdateCommand>();
        commands.Bind<PlayerServicePlayerPowerChangedSignal, PlayerInfoModelUpdatePowerCommand>();
        commands.Bind<ResponseAssignedPlayerTitleListSignal, AssignedPlayerTitleListReceivedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<PlayerModel>();
    public void MapServices(Binder binder) => binder.Single<IPlayerService, PlayerService>();
}
