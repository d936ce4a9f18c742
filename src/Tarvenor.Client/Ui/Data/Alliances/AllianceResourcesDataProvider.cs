/*
 * Forwards a resource type to AllianceResourcesModel and returns its amount unchanged, without
 * keeping a copy here.
 */
using Tarvenor.Model.AllianceResources;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Reads the stocks of the alliance.</summary>
public sealed class AllianceResourcesDataProvider : IAllianceResourcesDataProvider
{
    [Inject] public AllianceResourcesModel AllianceResourcesModel { get; set; }

    public long GetValue(UiResourceType type) => AllianceResourcesModel.GetValue(type);
}
