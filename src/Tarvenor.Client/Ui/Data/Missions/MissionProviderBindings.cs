using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Missions;

/// <summary>Binds the data providers for missions.</summary>
public sealed class MissionProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IMissionsDataProvider, MissionsDataProvider>();
}
