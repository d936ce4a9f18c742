/*
 * Registers what the march setup needs for injection: two commands that open a rally setup on a
 * signal, the selector, and one view model for each kind of march. MarchSetupSelector has these
 * view models injected and returns one of them.
 */
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Screens.MarchSetups.Launches;

namespace Tarvenor.Ui.Screens.MarchSetups;

/// <summary>Binds the kinds of march that can be set up. Each keeps its instance for the whole login.</summary>
public sealed class MarchSetupBindings : IFeatureBindings
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<OpenMarchSetupAllianceBuildingRallySignal, OpenMarchSetupAllianceBuildingRallyCommand>();
        commands.Bind<OpenMarchSetupThroneWarsLocationRallySignal, OpenMarchSetupThroneWarsLocationRallyCommand>();
    }

    public void MapModels(Binder binder)
    {
        // A view model that the selector injects needs its line here too. Since the instances are
        // shared, whoever subscribes to one must unsubscribe when the dialog is done with it, or
        // the old handler keeps being called.
        binder.Single<MarchSetupSelector>();
        binder.Single<UiMarchSetupViewModelMonster>();
        binder.Single<UiMarchSetupViewModelFarming>();
        binder.Single<UiMarchSetupViewModelAttack>();
        binder.Single<UiMarchSetupViewModelRally>();
        binder.Single<UiMarchSetupViewModelReinforcement>();
        binder.Single<UiMarchSetupViewModelAllianceBuildingFarming>();
        binder.Single<UiMarchSetupViewModelAllianceBuildingConstruction>();
        binder.Single<UiMarchSetupViewModelAllianceBuildingGarrison>();
        binder.Single<UiMarchSetupViewModelAllianceBuildingDestruct>();
        binder.Single<UiMarchSetupViewModelAllianceBuildingRepair>();
        binder.Single<UiMarchSetupViewModelThroneWarsLocationGarrison>();
    }
}
