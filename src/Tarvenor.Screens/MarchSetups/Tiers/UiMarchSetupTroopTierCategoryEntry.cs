/*
 * Shows one tier: its headline, how many of its troops are chosen, and their list. Initialize
 * restores the folded state from the player prefs and follows the view model, whose data changes
 * refresh the amount. The toggle writes the state back under the same tier.
 */
using Tarvenor.Frame.Prefs;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.MarchSetups.Tiers;

/// <summary>The headline and the troops of one tier. The game remembers which tiers the player has folded away.</summary>
public sealed class UiMarchSetupTroopTierCategoryEntry : UiListEntry
{
    UiMarchSetupViewModel? m_viewModel;

    [Authored] public UiMarchSetupTroopTierList m_troopList;
    [Authored] public UiTierSeparator m_tierSeparator;
    [Authored] public Text m_amountText;

    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    /// <summary>
    /// Stays at -1 until Initialize assigns a tier.
    /// </summary>
    public int Tier { get; private set; } = -1;

    public void Initialize(UiMarchSetupViewModel viewModel, int tier)
    {
        // Set before the separator changes, because the toggle's handler saves under this tier.
        Tier = tier;
        m_tierSeparator.Tier = tier;
        // The prefs store folded and the toggle shows visible, so the value is negated here and
        // again when it is saved.
        m_tierSeparator.IsToggleContentVisible = !TvPlayerPrefs.IsMarchSetupTierListCollapsed(tier);
        Follow(viewModel);
        m_troopList.Initialize(viewModel, tier);
        ShowAmount();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_tierSeparator.m_visibilityToggle.OnToggleStateChanged += OnVisibilityToggleChanged;
    }

    protected override void RemoveListeners()
    {
        m_tierSeparator.m_visibilityToggle.OnToggleStateChanged -= OnVisibilityToggleChanged;
        // Only Initialize starts following a view model again.
        Follow(null);
        base.RemoveListeners();
    }

    void Follow(UiMarchSetupViewModel? viewModel)
    {
        // Leaving the previous model first keeps a single subscription, even when Initialize gets
        // the same model twice.
        m_viewModel?.OnDataChanged -= ShowAmount;
        m_viewModel = viewModel;
        m_viewModel?.OnDataChanged += ShowAmount;
    }

    void ShowAmount()
    {
        // Without a view model both amounts stay at 0.
        int selected = 0, total = 0;
        m_viewModel?.GetTroopsAmountOfTier(Tier, out selected, out total);
        m_amountText.Value = UiTextTools.FormatXofY(UiTextTools.FormatTroopAmount(selected), UiTextTools.FormatTroopAmount(total));
    }

    void OnVisibilityToggleChanged(bool contentVisible) => TvPlayerPrefs.SetMarchSetupTierListCollapsed(Tier, !contentVisible);
}
