/*
 * Binds one troop row to the shared view model. The row's callbacks change the choice there, and
 * the model's event makes the row read its amounts back.
 */
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Hospitals;

/// <summary>Connects the amount row of one kind of wounded troop to the hospital's shared choice.</summary>
public sealed class UiHospitalTroopTierEntry : UiListEntry
{
    [Inject] public UiHospitalViewModel ViewModel { get; set; }

    [Authored] public UiTroopSetupEntry m_troopSetupEntry;

    public UiTroopId TroopId => m_troopSetupEntry.TroopId;

    public void Initialize(UiTroopId type)
    {
        m_troopSetupEntry.Initialize(type, ViewModel.SetCurrentTroopAmount, ViewModel.AddOneTroop, ViewModel.RemoveOneTroop);
        ShowAmount();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ViewModel.OnDataChanged += ShowAmount;
        // The choice may have changed while the row was not subscribed, so it is read again here.
        ShowAmount();
    }

    protected override void RemoveListeners()
    {
        ViewModel.OnDataChanged -= ShowAmount;
        base.RemoveListeners();
    }

    void ShowAmount()
    {
        // While the kind is INVALID, no amounts are looked up.
        if (TroopId != UiTroopId.INVALID) m_troopSetupEntry.SetData(ViewModel.GetCurrentTroopAmount(TroopId), ViewModel.GetMaxTroopAmount(TroopId));
    }
}
