/*
 * Tells the binder which controller belongs to the tutorial's view and how the tutorial's objects
 * are provided. `TutorialActionsMapping` fetches the actions bound here in its `PostConstruct`,
 * and `TutorialController` gets the triggers and the hunt restart injected. A new action therefore
 * needs both a binding here and an entry in that mapping.
 */
using Tarvenor.Frame;
using Tarvenor.Ui.Screens.Tutorials.Actions;
using Tarvenor.Ui.Screens.Tutorials.Searches;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Binds the tutorial's view and its actions.</summary>
public sealed class TutorialScreenBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<TutorialView, TutorialController>();

    public void MapModels(Binder binder)
    {
        binder.Single<TutorialActionsMapping>();
        binder.Single<TutorialTriggers>();
        binder.Single<TutorialHuntRestart>();
        // Bound with `Each`, because the mapping gets every search type twice: with `Single`, the
        // highlight and the input block of a step would share one search.
        binder.Each<SearchButtonAction>();
        binder.Each<SearchBuildingSlotAction>();
        binder.Each<SearchConstructionEntryAction>();
        binder.Each<SearchTroopEntryAction>();
        binder.Each<SearchGuardianEntryAction>();
        binder.Each<SearchGuardianQuickSelectionEntry>();
        binder.Each<SearchDivinePowerEntryAction>();
        // From here on one object serves all requests, so state left in an action by one step is
        // still there when a later step uses it.
        binder.Single<HideRecommendedMissionsBarAction>();
        binder.Single<PalaceLevelUpgradeAction>();
        binder.Single<ShowCharacterDialogAction>();
        binder.Single<ShowTextBoxAction>();
        binder.Single<BlockAllInputAction>();
        binder.Single<ResetCameraAction>();
        binder.Single<DisableActionBarAction>();
        binder.Single<OpenDialogAction>();
        binder.Single<SelectBuildingAction>();
        binder.Single<HideTopBarAction>();
        binder.Single<HideBottomBarAction>();
        binder.Single<UseChangeNameItemAction>();
        binder.Single<SelectMonsterTargetAction>();
        binder.Single<ResetCraftingFiltersAction>();
        binder.Single<SelectAvailableGuardianAction>();
        binder.Single<RequireWaitAction>();
        binder.Single<RequireButtonClickAction>();
        binder.Single<RequireClickOnBuildingSlotAction>();
        binder.Single<RequireClickAnywhere>();
        binder.Single<RequireOpenAnyDialog>();
        binder.Single<RequireCloseDialogs>();
    }
}
