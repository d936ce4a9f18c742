/*
 * Lists the building panels for the benchmarks. Several entries only pick a slot, and the state of
 * that slot decides which dialog appears, so the city must have been furnished first: slot 33 is
 * empty, 25 holds an idle farm and 26 a farm under construction. Upgrade, the modifier list and
 * the message box need a slot picked beforehand.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.Buildings;
using static Tarvenor.Benchmarks.Opening;
using static Tarvenor.Benchmarks.RunningGame;

namespace Tarvenor.Benchmarks.Openings;

/// <summary>The panels of buildings.</summary>
sealed class BuildingOpenings : IOpenings
{
    /// <summary>
    /// A slot number, passed to Choose like the constants from RunningGame.
    /// </summary>
    const int PALACE = 1;

    public IEnumerable<Opening> All =>
    [
        new("Dialog.CreateBuilding", () => Choose(EMPTY_PLACE)),
        new("Dialog.Info", () => Choose(PALACE)),
        new("Dialog.ProductionInfo", () => Choose(IDLE_FARM)),
        new("Dialog.Upgrading", () => Choose(FARM_SITE)),
        new("Dialog.Upgrade", () => Show(DialogType.Upgrade), () => Choose(IDLE_FARM)),
        new("Dialog.BuildingModifierList",
            () => Show(DialogType.BuildingModifierList, new UiModifierListInfoDialogContext(UiModifierListInfoType.CityBuilding)), () => Choose(PALACE)),
        new("Overlay.UnlockPremium", () => Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(Get<PremiumBuildingQueueUnlockViewModel>()))),
        new("Message box", () => UiView.MessageBox!.ShowDestroySelectedBuilding(_ => true, null), () => Choose(IDLE_FARM)),
    ];
}
