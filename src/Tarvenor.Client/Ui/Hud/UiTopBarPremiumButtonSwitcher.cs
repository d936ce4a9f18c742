/*
 * Switches between a large and a small button background, depending on whether the scene is
 * rendered. The signal handler only stores the flag and marks the view dirty; UpdateContent then
 * applies it, so exactly one of the two backgrounds is active where both are authored.
 */
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud;

/// <summary>Shows the shop button only while the city or the map is rendered.</summary>
public sealed class UiTopBarPremiumButtonSwitcher : UiServerDrivenView
{
    [Inject] public UiSceneRenderingChanged SceneRenderingChangedSignal { get; set; }

    [Authored] public SceneObject? m_backgroundSmall, m_backgroundLarge;

    public bool ShowLargeButton { get; private set; } = true;

    public override void PostConstruct()
    {
        base.PostConstruct();
        // Bound to the lifetime of the object: PreDestruct removes the same handler, and the two
        // must stay paired.
        SceneRenderingChangedSignal.AddListener(OnSceneRenderingChanged);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_backgroundLarge?.SetActive(ShowLargeButton);
        m_backgroundSmall?.SetActive(!ShowLargeButton);
    }

    protected override void PreDestruct() => SceneRenderingChangedSignal.RemoveListener(OnSceneRenderingChanged);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.FeatureFlagData);
    }

    void OnSceneRenderingChanged(bool rendered)
    {
        ShowLargeButton = rendered;
        NotifyDirty();
    }
}
