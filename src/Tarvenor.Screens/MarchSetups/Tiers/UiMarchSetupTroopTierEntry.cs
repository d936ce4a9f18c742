using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.MarchSetups.Tiers;

/// The row in which the player chooses how many troops of one kind march. A click on the picture takes as many as the target needs.
public sealed class UiMarchSetupTroopTierEntry : UiListEntry
{
    UiMarchSetupViewModel? m_viewModel;
    int m_maxMarchSize;

    [Authored] public UiTroopSetupEntry m_troopSetupEntry;

    public UiTroopId TroopId => m_troopSetupEntry.TroopId;

    public void Initialize(UiMarchSetupViewModel viewModel, UiTroopId troop)
    {
        Follow(viewModel);
        m_troopSetupEntry.Initialize(
            troop, viewModel.SetCurrentTroopAmount, viewModel.AddOneTroop, viewModel.RemoveOneTroop, viewModel.SwitchTroopBestFitOrNull);
        ShowAmount(viewModel);
    }

    protected override void RemoveListeners()
    {
        Follow(null);
        base.RemoveListeners();
    }

    void Follow(UiMarchSetupViewModel? viewModel)
    {
        m_viewModel?.OnDataChanged -= OnViewModelChanged;
        m_viewModel = viewModel;
        m_viewModel?.OnDataChanged += OnViewModelChanged;
    }

    /// Every change of the army reaches every row, so rows whose numbers stay the same do nothing.
    void OnViewModelChanged()
    {
        if (m_viewModel is { } army && (army.GetCurrentTroopAmount(TroopId) != m_troopSetupEntry.CurrentAmount || army.GetMarchSizeLimit() != m_maxMarchSize))
            ShowAmount(army);
    }

    void ShowAmount(UiMarchSetupViewModel army)
    {
        int available = army.GetMaxTroopAmount(TroopId);
        m_maxMarchSize = army.GetMarchSizeLimit();
        m_troopSetupEntry.SetData(army.GetCurrentTroopAmount(TroopId), available, Math.Min(available, m_maxMarchSize));
    }
}
