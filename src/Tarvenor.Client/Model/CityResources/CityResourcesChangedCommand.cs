/*
 * Stores a new stock and works out the gain as the difference between the values before and after,
 * both read at the current server time. A gain can raise two signals that do not depend on each
 * other: one for the guardian whose material it is, one for a resource known to the interface.
 */
using Tarvenor.Core;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Guardians;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.CityResources;

/// <summary>Stores a stock, and announces a gain.</summary>
public sealed class CityResourcesChangedCommand : Command
{
    [Inject] public Resp.Resource Resource { get; set; }
    [Inject] public CityResourcesModel CityResourcesModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public GuardianMaterialAddedSignal GuardianMaterialAddedSignal { get; set; }
    [Inject] public CityResourcesAddedSignal CityResourcesAddedSignal { get; set; }

    public override void Execute()
    {
        string name = Resource.resourceName;
        // Has to be read before SetValue replaces the stock.
        double before = CityResourcesModel.GetValue(name, ServerTimeModel.CurrentTime);
        CityResourcesModel.SetValue(Resource);
        double gain = CityResourcesModel.GetValue(name, ServerTimeModel.CurrentTime) - before;
        // Losses and gains of less than one unit are stored but not announced.
        if (gain < 1) return;
        if (StartupDataModel.GetGuardianByMaterial(name) is { } guardian) GuardianMaterialAddedSignal.Dispatch(guardian.guardianId);
        // Checked before the conversion, since a name may be missing from the enum.
        if (!EnumValuesCache.Instance.Contains<Shr.ResourceName>(name)) return;
        var type = UiEnumHelper.Convert((Shr.ResourceName)EnumValuesCache.Instance.String2Enum<Shr.ResourceName>(name));
        // The fraction is dropped, and a gain of 3 billion is announced as 2147483647 so that it
        // fits an int.
        CityResourcesAddedSignal.Dispatch(type, (int)Math.Min(gain, int.MaxValue));
    }
}
