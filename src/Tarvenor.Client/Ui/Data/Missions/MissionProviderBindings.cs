using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Missions;

/// Binds the data providers for missions.
public sealed class MissionProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IMissionsDataProvider, MissionsDataProvider>();
}
