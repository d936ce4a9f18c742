/*
 * Shows how full the march is and hosts the panel that fits its type. Initialize subscribes to the
 * view model, activates one panel and hands it the same model. After that, data changes and logic
 * events lead to UpdateDisplayedAmount for the size, while the panel looks after its own numbers.
 * Dispose has to come before another Initialize, which does not end earlier subscriptions.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// <summary>How full the march is, and what the army can do.</summary>
public sealed class UiMarchSetupStatsBar : UiServerDrivenView
{
    /// <summary>
    /// Null before Initialize and after Dispose; updates that arrive then are ignored.
    /// </summary>
    UiMarchSetupViewModel? m_viewModel;

    [Authored] public UiMappingMarchSetupTypeToStatsBarContent m_contentsMapping;
    /// <summary>Hidden for armies without numbers of their own.</summary>
    [Authored] public SceneObject m_headline, m_numbers;
    [Authored] public BarPart m_size;
    /// <summary>Pulses when the player asks for more troops than the march can take.</summary>
    [Authored] public UiTimedScaleHalfSineAnimation m_marchFullHintAnimator;

    public void Initialize(UiMarchSetupViewModel viewModel)
    {
        m_viewModel = viewModel;
        viewModel.OnDataChanged += UpdateDisplayedAmount;
        viewModel.OnTriesMarchLimitExceed += Warn;
        // All panels are switched off first, because the next call is told to leave the others
        // alone.
        m_contentsMapping.ActivateAll(false);
        m_contentsMapping.Activate(viewModel.MarchSetupType, activate: true, deactivateOthers: false);
        // There is no content for a type that StatParts does not map. The size is still shown
        // then.
        var content = m_contentsMapping.GetValue(viewModel.MarchSetupType);
        content?.Initialize(viewModel);
        m_headline.SetActive(content != null);
        m_numbers.SetActive(content != null);
        UpdateEventType(
            UiLogicEventType.ModifiersData | UiLogicEventType.RallyData | UiLogicEventType.ReinforcementsData | UiLogicEventType.AllianceBuildingData);
        UpdateDisplayedAmount();
    }

    public void Dispose()
    {
        if (m_viewModel == null) return;
        m_viewModel.OnDataChanged -= UpdateDisplayedAmount;
        m_viewModel.OnTriesMarchLimitExceed -= Warn;
        // The panel is found again through the model's type, so the field may be cleared only
        // after this.
        m_contentsMapping.GetValue(m_viewModel.MarchSetupType)?.Dispose();
        m_viewModel = null;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateDisplayedAmount();
    }

    void UpdateDisplayedAmount()
    {
        if (m_viewModel == null) return;
        int size = m_viewModel.GetCurrentMarchSize(), limit = m_viewModel.GetMarchSizeLimit();
        m_size.Caption!.Value = UiTextTools.Fill("base.setuparmy.x_of_y_troops", UiTextTools.FormatTroopAmount(size), UiTextTools.FormatTroopAmount(limit));
        m_size.Value = Share.Of(size, limit);
    }

    void Warn() => m_marchFullHintAnimator.PlayOneShot(1);
}
