/*
 * Opens the crafting book and the dialog of a single crafting plan in their different states.
 * Choose selects a forge of a given level and may start a crafting job or set a filter in the
 * shared selection; the plan samples also name their plan in OpenWith. What a sample shows follows
 * from forge level, running job and chosen plan taken together, so changing one of them can turn
 * it into another state.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Forges;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.CraftingBook")]
sealed class CraftingBookSample : WindowSample<CraftingBookScene>
{
    protected override void Choose() => SampleCity.Choose(UiBuildingType.Forge, level: 8);
}

/// <summary>The forge works on armour, whose plans are shown.</summary>
[SceneBuilder("Dialog.CraftingBook.Busy")]
sealed class BusyCraftingBook : WindowSample<CraftingBookScene>
{
    protected override void Choose()
    {
        SampleCity.Choose(UiBuildingType.Forge, level: 5);
        // 1,500 seconds leave 25 minutes on the clock, enough for the job to keep running while
        // the sample is looked at.
        SampleGear.BeginCrafting(secondsLeft: 1_500);
        UiView.SelectionModel.SelectedGuardianGearSlot = UiGuardianGearSlot.Armor;
    }
}

[SceneBuilder("Dialog.CraftingBook.Empty")]
sealed class EmptyCraftingBook : WindowSample<CraftingBookScene>
{
    protected override void Choose()
    {
        SampleCity.Choose(UiBuildingType.Forge, level: 8);
        // The forge is the same as in the plain sample, so it is this category filter that leaves
        // the book empty.
        UiView.SelectionModel.SelectedGuardianGearCategory = UiGuardianGearCategory.Production;
    }
}

[Preview("Dialog.CraftingPlan")]
sealed class CraftingPlanSample : WindowSample<CraftingPlanScene>
{
    protected override void Choose() => SampleCity.Choose(UiBuildingType.Forge, level: 8);
    protected override IDialogContext OpenWith() => new CraftingPlanDialogContext("GEAR_WEAPON_COMMON_T2");
}

[SceneBuilder("Dialog.CraftingPlan.Locked")]
sealed class LockedCraftingPlan : WindowSample<CraftingPlanScene>
{
    protected override void Choose() => SampleCity.Choose(UiBuildingType.Forge, level: 8);
    protected override IDialogContext OpenWith() => new CraftingPlanDialogContext("GEAR_RING_LEGENDARY_T4");
}

[SceneBuilder("Dialog.CraftingPlan.Poor")]
sealed class ExpensiveCraftingPlan : WindowSample<CraftingPlanScene>
{
    protected override void Choose() => SampleCity.Choose(UiBuildingType.Forge, level: 20);
    /// <summary>
    /// The same plan as in LockedCraftingPlan. Only the forge level differs, 20 instead of 8, so
    /// the plan is no longer held back by the forge and its cost is what counts.
    /// </summary>
    protected override IDialogContext OpenWith() => new CraftingPlanDialogContext("GEAR_RING_LEGENDARY_T4");
}

[SceneBuilder("Dialog.CraftingPlan.Busy")]
sealed class BusyCraftingPlan : WindowSample<CraftingPlanScene>
{
    protected override void Choose()
    {
        SampleCity.Choose(UiBuildingType.Forge, level: 8);
        SampleGear.BeginCrafting(secondsLeft: 1_500);
    }

    /// <summary>
    /// The job begun in Choose occupies the forge, so this plan is seen while another piece is in
    /// work.
    /// </summary>
    protected override IDialogContext OpenWith() => new CraftingPlanDialogContext("GEAR_ARMOR_EPIC_T1");
}
