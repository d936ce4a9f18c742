using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Marches;

/// <summary>Binds the marches of the world map.</summary>
public sealed class MarchBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmMarchDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmMarchView, WmMarchMediator>();
}
