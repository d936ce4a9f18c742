/*
 * Keeps two groups of objects in opposite visibility according to one feature flag. It refreshes
 * once on its first frame, then whenever the flags are initialised or the named flag is updated,
 * until `PreDestruct` removes both listeners.
 */
using Tarvenor.Core;
using Tarvenor.Frame.FeatureFlags;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Shows some objects only while a feature is on, and others only while it is off.</summary>
public sealed class FeatureFlagComponent : UiView
{
    [Authored] public string m_featureName = "";
    [Authored] public List<SceneObject> m_onlyShowWhenEnabled = [];
    [Authored] public List<SceneObject> m_onlyShowWhenDisabled = [];

    [Inject] public FeatureFlagModel FeatureFlagModel { get; set; }
    [Inject] public FeatureFlagsInitializedSignal FeatureFlagsInitializedSignal { get; set; }
    [Inject] public FeatureFlagsUpdatedSignal FeatureFlagsUpdatedSignal { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        FeatureFlagsInitializedSignal.AddListener(Refresh);
        FeatureFlagsUpdatedSignal.AddListener(OnUpdated);
        // Covers flags that were initialised before the listeners were added, for which no signal
        // may follow.
        Refresh();
    }

    protected override void PreDestruct()
    {
        FeatureFlagsInitializedSignal.RemoveListener(Refresh);
        FeatureFlagsUpdatedSignal.RemoveListener(OnUpdated);
        base.PreDestruct();
    }

    void OnUpdated(string name)
    {
        // Updates of other flags are ignored; case does not matter, so "Shop" matches "shop".
        if (string.Equals(name, m_featureName, StringComparison.OrdinalIgnoreCase)) Refresh();
    }

    void Refresh()
    {
        bool isOn = FeatureFlagModel.IsFeatureActive(m_featureName);
        m_onlyShowWhenDisabled.Activate(!isOn);
        m_onlyShowWhenEnabled.Activate(isOn);
    }
}
