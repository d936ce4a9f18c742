using Tarvenor.Model.AllianceResources;

namespace Tarvenor.Ui.Data.Alliances;

/// Reads the stocks of the alliance.
public sealed class AllianceResourcesDataProvider : IAllianceResourcesDataProvider
{
    [Inject] public AllianceResourcesModel AllianceResourcesModel { get; set; }

    public long GetValue(UiResourceType type) => AllianceResourcesModel.GetValue(type);
}
