using Tarvenor.CityScene.Cameras;
using Tarvenor.Core.Behaviours;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Affairs;
using Tarvenor.Ui.Hud.Items;
using Tarvenor.Ui.Hud.Navigation;
using Tarvenor.Ui.Hud.Offers;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Hud.Slots;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Hud.Works;
using Tarvenor.Ui.Ingame;
using Tarvenor.Ui.Screens.Logins;
using Tarvenor.Ui.Screens.Obelisks;

namespace Tarvenor.Ui.Framework;

/// Views, dialogs and what they share.
public sealed class UiBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<UiStartBuildingTaskSignal, UiStartBuildingTaskCommand>();
        commands.Bind<FinishFreeFinishableTasksSignal, FinishFreeFinishableTasksCommand>();
        commands.Bind<UiShowDailyShopOfferSignal, UiShowDailyShopOfferCommand>();
        commands.Bind<UiShowTargetedOfferSignal, UiShowTargetedOfferCommand>();
        commands.Bind<UiUseItemSignal, UiUseItemCommand>();
        commands.Bind<UiRequestHelpSignal, UiRequestHelpCommand>();
        commands.Bind<UiGoToBuildingSignal, UiGoToBuildingCommand>();
        commands.Bind<UiGoToMissionSignal, UiGoToMissionCommand>();
        commands.Bind<UiGoToSlotSignal, UiGoToSlotCommand>();
        commands.Bind<UiGoToDivinePowerSignal, UiGoToDivinePowerCommand>();
        commands.Bind<UiSwitchToWorldmapAndInitiateHuntSignal, UiSwitchToWorldmapAndInitiateHuntCommand>();
        commands.Bind<UiSwitchToCityAndGoToSlotSignal, UiSwitchToCityAndGoToSlotCommand>();
        commands.Bind<UiScrollToBuildingSlotSignal, UiScrollToBuildingSlotCommand>();
        commands.Bind<UiSwitchToCityAndScrollToSlotSignal, UiSwitchToCityAndScrollToBuildingSlotCommand>();
        commands.Bind<UiSwitchToWorldmapAndGoToMissionSignal, UiSwitchToWorldmapAndGoToMissionCommand>();
        commands.Bind<UiStepDownRequirementsStackSignal, UiStepDownRequirementsCommand>();
        commands.Bind<UiStepUpRequirementsStackSignal, UiStepUpRequirementsCommand>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<IUiTimerManager, UiTimerManager>();
        binder.Single<IUiSelectionModel, UiSelectionModel>();
        binder.Single<IUiServerDrivenViewManager, UiServerDrivenViewManager>();
        binder.Single<IUiLogicData, UiLogicData>();
        binder.Single<UiStateModel>();
        binder.Single<ObeliskUtils>();
        binder.Single<UiPopupAutoOpener>();
        binder.Single<BuildingSlotModel>();
        binder.Single<UiTaskListViewModel>();
        binder.Single<PremiumBuildingQueueUnlockViewModel>();
        binder.Single<ExtraMarchUnlockViewModel>();
    }

    public void MapViews(MediationBinder views)
    {
        views.Bind<TouchSwipeView, TouchInputMediator>();
        views.Bind<UiIngame, UiIngameMediator>();
        views.Bind<UiLogin, UiLoginMediator>();
        views.Bind<UiOverlay3DView, UiOverlay3DMediator>();
        views.Bind<IndicatorArrow, IndicatorArrowMediator>();
        views.Bind<UiScenePicker, UiScenePickerMediator>();
        views.Bind<CameraZoomToBuilding, CameraZoomToBuildingMediator>();
    }
}
