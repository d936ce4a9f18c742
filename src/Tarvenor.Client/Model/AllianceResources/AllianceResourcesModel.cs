/*
 * Holds the amounts by the resource type of the user interface. Initialize swaps the whole content
 * and then dispatches the changed signal, so listeners find the new amounts.
 */
using Tarvenor.Frame;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.AllianceResources;

/// <summary>The stocks of the alliance, which are empty until a screen asks for them.</summary>
public sealed class AllianceResourcesModel : TvModel
{
    readonly Dictionary<UiResourceType, long> m_resources = [];

    [Inject] public AllianceResourcesModelChangedSignal AllianceResourcesModelChangedSignal { get; set; }

    public void Initialize(List<Resp.AllianceResource> resources)
    {
        m_resources.Clear();
        // If two entries convert to the same type, the later amount wins; they are not added up.
        foreach (var resource in resources) m_resources[UiEnumHelper.Convert(resource.resourceName)] = resource.amount;
        AllianceResourcesModelChangedSignal.Dispatch();
    }

    /// <summary>
    /// Gives 0 for a type that was not sent, and before the first answer.
    /// </summary>
    public long GetValue(UiResourceType type) => m_resources.GetValueOrDefault(type);
}
