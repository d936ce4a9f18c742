/*
 * Switches two lists of scene objects by the state of one named feature, which the scene's author
 * enters. It reads the state from FeatureFlagModel on its first frame, and again when all flags
 * are loaded or this one changes.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Frame.FeatureFlags;

/// Shows some objects only while a feature is on, and others only while it is off.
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
        // The flags may have arrived before this view, in which case the initialized signal does
        // not come again for it.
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
        if (string.Equals(name, m_featureName, StringComparison.OrdinalIgnoreCase)) Refresh();
    }

    void Refresh()
    {
        // A flag that the model does not know counts as off, so the second list shows until the
        // flags arrive.
        bool isOn = FeatureFlagModel.IsFeatureActive(m_featureName);
        foreach (var shown in m_onlyShowWhenDisabled) shown.SetActive(!isOn);
        foreach (var shown in m_onlyShowWhenEnabled) shown.SetActive(isOn);
    }
}
