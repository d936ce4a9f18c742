/*
 * Keeps the server's feature flags by name and tells views about changes. Initialize replaces the
 * whole set, while Update and Delete change one flag; each stores first and dispatches afterwards,
 * so listeners read the new state.
 */
using Tarvenor.Core;
using Tarvenor.Model;

namespace Tarvenor.Frame.FeatureFlags;

/// <summary>Which features the server has switched on. Before the player's state has arrived, none is.</summary>
public sealed class FeatureFlagModel : TvModel
{
    readonly ProtobufDictionary<string, Resp.FeatureFlag> m_featureFlags;

    public FeatureFlagModel() => m_featureFlags = new(this);

    [Inject] public FeatureFlagsInitializedSignal FeatureFlagsInitializedSignal { get; set; }
    [Inject] public FeatureFlagsUpdatedSignal FeatureFlagsUpdatedSignal { get; set; }

    public bool FeatureFlagsInitialized { get; private set; }

    public void Initialize(List<Resp.FeatureFlag> flags)
    {
        m_featureFlags.Clear();
        foreach (var flag in flags)
            if (!m_featureFlags.TryAdd(flag.flag, flag)) Records.ReportDouble(this, flag.flag);
        FeatureFlagsInitialized = true;
        FeatureFlagsInitializedSignal.Dispatch();
    }

    public void Update(Resp.FeatureFlag flag)
    {
        m_featureFlags[flag.flag] = flag;
        FeatureFlagsUpdatedSignal.Dispatch(flag.flag);
    }

    public void Delete(Resp.FeatureFlag flag)
    {
        // The name is taken out first, because the flag must not be read once it is recycled.
        string name = flag.flag;
        m_featureFlags.Remove(name);
        RecycleResponseObject(flag);
        FeatureFlagsUpdatedSignal.Dispatch(name);
    }

    public bool IsFeatureActive(string name) => m_featureFlags.GetValueOrNull(name)?.isActive ?? false;
}
