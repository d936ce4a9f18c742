/*
 * Wires the divine power signals to commands that store their payload, so that an answer
 * dispatched by `DivinePowersService` reaches `DivinePowersModel` without either knowing the
 * other. The model, the orders and the service are bound through `Single`.
 */
namespace Tarvenor.Model.DivinePowers;

/// <summary>Research in the temples.</summary>
public sealed class DivinePowersBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<DivinePowersServiceChangedSignal, DivinePowersModelUpdateCommand>();
        commands.Bind<DivinePowersDonationCooldownSignal, DivinePowersDataCooldownUpdateCommand>();
        commands.Bind<DivinePowersDonationOptionsSignal, DivinePowersDataDonationOptionsUpdateCommand>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<DivinePowersModel>();
        binder.Single<ResearchOrders>();
    }

    public void MapServices(Binder binder) => binder.Single<IDivinePowersService, DivinePowersService>();
}
