using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Ingame;

namespace Tarvenor.Ui.Framework;

/// <summary>Binds what all views and dialogs share. A feature binds its own commands and views in an `IFeatureBindings` class in its folder.</summary>
public sealed class UiBindings : IComponentMapping
{
    public void MapModels(Binder binder)
    {
        binder.Single<IUiTimerManager, UiTimerManager>();
        binder.Single<IUiSelectionModel, UiSelectionModel>();
        binder.Single<IUiServerDrivenViewManager, UiServerDrivenViewManager>();
        binder.Single<IUiLogicData, UiLogicData>();
        binder.Single<UiStateModel>();
        binder.Single<UiPopupAutoOpener>();
    }

    public void MapViews(MediationBinder views)
    {
        views.Bind<UiIngame, UiIngameMediator>();
        views.Bind<UiScenePicker, UiScenePickerMediator>();
    }
}
