/*
 * Registers the classes that the alliance building screens obtain through injection: the view
 * model provider and the march action handler with Single, the builders with Each. A new builder
 * for these screens has to be bound here as well.
 */
using Tarvenor.Frame;
using Tarvenor.Ui.Screens.AllianceBuildings.Boosts;
using Tarvenor.Ui.Screens.AllianceBuildings.Marches;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;

namespace Tarvenor.Ui.Screens.AllianceBuildings;

/// <summary>Binds what makes the view models of the alliance buildings' screens.</summary>
public sealed class AllianceBuildingScreenBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<AllianceBuildingsViewModelProvider>();
        // Suits a single shared instance, as it keeps no data of its own between calls: march and
        // building ids come in as arguments.
        binder.Single<AllianceBuildingMarchActionHandler>();
        binder.Each<AllianceBuildingProgressViewModelBuilder>();
        binder.Each<AllianceBuildingStatusComponentViewModelBuilder>();
        binder.Each<AllianceBuildingTimerComponentViewModelBuilder>();
        binder.Each<AllianceBuildingAdditionalInfoViewModelBuilder>();
        binder.Each<AllianceBuildingOverviewButtonViewModelBuilder>();
        binder.Each<AllianceBuildingOverviewSlotHintViewModelBuilder>();
        binder.Each<AllianceBuildingInfoDialogHintViewModelBuilder>();
        binder.Each<UiAllianceBuildingInfoDialogButtonsBuilder>();
        // The two nested builders are bound on their own; binding the enclosing class does not
        // cover them.
        binder.Each<UiAllianceBuildingInfoDialogButtonsBuilder.OwnBuilder>();
        binder.Each<UiAllianceBuildingInfoDialogButtonsBuilder.EnemyBuilder>();
        binder.Each<UiAllianceBuildingMainDialogBottomActionViewModelBuilder>();
        binder.Each<AllianceBuildingBoostEntryModelBuilder>();
    }
}
