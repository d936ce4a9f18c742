using Tarvenor.Model.DivinePowers;

namespace Tarvenor.Model.Alliances;

/// Alliances and their members.
public sealed class AlliancesDataBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<AlliancesServiceDivinePowerSignal, DivinePowersDataModelAllianceDivinePowerUpdateCommand>();
        commands.Bind<AlliancesServiceDivinePowerListSignal, DivinePowersDataModelAllianceDivinePowerListUpdateCommand>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<AlliancesDataModel>();
        binder.Single<AllianceGiftsDataModel>();
    }

    public void MapServices(Binder binder)
    {
        binder.Single<IAlliancesService, AlliancesService>();
        binder.Single<AllianceOrders>();
    }
}
