using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Rules;

namespace Tarvenor.Model.CityResources;

/// <summary>The stocks of the city. The server sends an amount, a time and a rate; the present amount is calculated from them.</summary>
public sealed class CityResourcesModel : TvModel
{
    static readonly string s_premium = Shr.ResourceName.ResourceName_ANKHS.ToString();

    readonly ProtobufDictionary<string, Resp.Resource> m_resources;

    public CityResourcesModel() => m_resources = new(this);

    [Inject] public CityResourcesModelChangedSignal ChangedSignal { get; set; }

    /// <summary>If two stocks have the same name, the later one counts.</summary>
    public void Initialize(List<Resp.Resource> resources)
    {
        Clear();
        Records.Apply(this, resources, resource => m_resources[resource.resourceName] = resource);
        ChangedSignal.Dispatch();
    }

    public void Clear() => m_resources.Clear();

    public void SetValue(Resp.Resource resource)
    {
        m_resources[resource.resourceName] = resource;
        ChangedSignal.Dispatch();
    }

    /// <summary>The amount at the given server time. 0 for a resource that the server has not sent.</summary>
    public double GetValue(string name, long serverTime)
    {
        if (!m_resources.TryGetValue(name, out var resource)) return 0;
        double amount = resource.amount == 0 ? resource.deprecatedAmount : resource.amount;
        var stock = new ResourceStock(
            amount, resource.lastModificationTimestamp, resource.autoAddPerSecond, resource.autoSubPerSecond, Maximum(resource), resource.safeAmount);
        return stock.At(serverTime, name == s_premium);
    }

    public double GetOutputPerSecond(string name) => m_resources.GetValueOrNull(name)?.autoAddPerSecond ?? 0;
    public double GetSpendingPerSecond(string name) => m_resources.GetValueOrNull(name)?.autoSubPerSecond ?? 0;
    public double GetMaximum(string name) => m_resources.TryGetValue(name, out var resource) ? Maximum(resource) : 0;

    static double Maximum(Resp.Resource resource) => resource.maxAmount == 0 ? resource.deprecatedMaxAmount : resource.maxAmount;
}
