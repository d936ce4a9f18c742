using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.MarchSetups.Tiers;

/// <summary>The row in which the player chooses how many troops of one kind march. A click on the picture takes as many as the target needs.</summary>
public sealed class UiMarchSetupTroopTierEntry : UiListEntry
{
    UiMarchSetupViewModel? m_viewModel;
    int m_maxMarchSize;

    [Authored] public UiTroopSetupEntry m_troopSetupEntry;

    public UiTroopId TroopId => m_troopSetupEntry.TroopId;

    public void Initialize(UiMarchSetupViewModel viewModel, UiTroopId troop)
    {
        Unfollow();
        m_viewModel = viewModel;
        if (IsActiveAndEnabled) Follow();
        m_troopSetupEntry.Initialize(
            troop, viewModel.SetCurrentTroopAmount, viewModel.AddOneTroop, viewModel.RemoveOneTroop, viewModel.SwitchTroopBestFitOrNull);
        ShowAmount(viewModel);
    }

    /// <summary>Also when the player unfolds the tier, in which case the army may have changed.</summary>
    protected override void AddListeners()
    {
        base.AddListeners();
        Follow();
        OnViewModelChanged();
    }

    protected override void RemoveListeners()
    {
        Unfollow();
        base.RemoveListeners();
    }

    void Follow()
    {
        Unfollow();
        m_viewModel?.OnDataChanged += OnViewModelChanged;
    }

    void Unfollow() => m_viewModel?.OnDataChanged -= OnViewModelChanged;

    /// <summary>Every change of the army reaches every row, so rows whose numbers stay the same do nothing.</summary>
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
