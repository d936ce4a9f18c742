using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MarchSetups.Tiers;

/// <summary>One row for each kind of troop of a tier that is in the city.</summary>
public sealed class UiMarchSetupTroopTierList : UiClonableList
{
    static readonly List<STroopType> s_troopTypeBuffer = new(6);

    public void Initialize(UiMarchSetupViewModel viewModel, int tier)
    {
        Data.TroopDataProvider.GetSortedTroopTypes(s_troopTypeBuffer, tier, excludeFortifications: true);
        BeginRefill();
        foreach (var troop in s_troopTypeBuffer)
            if (viewModel.GetMaxTroopAmount(troop.m_type) > 0) ((UiMarchSetupTroopTierEntry)AddEntry()).Initialize(viewModel, troop.m_type);
        EndRefill();
    }
}
