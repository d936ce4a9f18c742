/*
 * Binds the signal for normal login rewards to the command that updates the model, and registers
 * the model, the service under its interface, and the orders.
 */
namespace Tarvenor.Model.DailyLogins;

/// <summary>Rewards for logging in each day.</summary>
public sealed class DailyLoginBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<DailyLoginDataReceivedSignal, DailyLoginDataReceivedCommand>();
    public void MapModels(Binder binder) => binder.Single<DailyLoginModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IDailyLoginService, DailyLoginService>();
        binder.Single<DailyLoginOrders>();
    }
}
