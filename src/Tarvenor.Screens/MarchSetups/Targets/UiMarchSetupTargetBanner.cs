/*
 * Picks the content that describes the target, and owns what the contents share: the frame and the
 * action text. Initialize activates the content for the march type, which then calls back to set
 * colour and label. Later data changes are passed on to that content.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>Tells where the march goes, and what for.</summary>
public sealed class UiMarchSetupTargetBanner : UiView
{
    UiMarchSetupViewModel? m_viewModel;
    /// <summary>
    /// Null when the march type has no content; data changes then have no effect.
    /// </summary>
    UiTargetBannerContentBase? m_content;

    [Authored] public UiMappingMarchSetupTypeToTargetBanner m_bannerMapping;
    [Authored] public Plate m_frame;
    [Authored] public Text m_targetActionText;

    public void Initialize(UiMarchSetupViewModel viewModel)
    {
        m_viewModel = viewModel;
        m_bannerMapping.ActivateAll(false);
        m_bannerMapping.Activate(viewModel.MarchSetupType, activate: true, deactivateOthers: false);
        m_content = m_bannerMapping.GetValue(viewModel.MarchSetupType);
        m_content?.Initialize(viewModel);
        viewModel.OnDataChanged += OnDataChanged;
    }

    /// <summary>
    /// Has to run before another Initialize, which would otherwise leave the subscription to the
    /// earlier model in place.
    /// </summary>
    public void Dispose()
    {
        m_viewModel?.OnDataChanged -= OnDataChanged;
        m_viewModel = null;
    }

    public void SetOverlayColor(Color color) => (m_frame.Look, m_targetActionText.Color) = (Looks.AccentCard(color), color);
    public void SetTargetActionLabel(string label) => m_targetActionText.Value = label;

    void OnDataChanged() => m_content?.OnDataChanged();
}
