using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Marches;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

public sealed partial class UiAllianceBuildingInfoDialogButtonsBuilder
{
    /// <summary>Offers to call the player's march back while he has one at the building or on its way there.</summary>
    public abstract class ReturnableBuilder : AbstractAllianceBuildingViewModelProvider<UiPointOfInterestInfoDialogButtonsViewModel>
    {
        [Inject] public MarchOrders MarchOrders { get; set; }
        [Inject] public OpenMarchSetupAllianceBuildingRallySignal RallySignal { get; set; }

        protected UiButtonViewModel ReturnOr(AllianceBuildingFullData building, UiButtonViewModel button)
        {
            long march = Data.AllianceBuildingMarchDataProvider.GetOwnMarch(building.BuildingId);
            return march == -1 ? button : new(Localize("base.ui.RETURNNOW"), ButtonKind.DarkBlue, () => MarchOrders.Recall(march))
            {
                Order = MarchOrders.KeyOfRecall(march),
            };
        }
    }
}
