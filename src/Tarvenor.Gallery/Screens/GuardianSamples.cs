/*
 * Shows the guardian overview, the choice of the city guardian, the inventory opened for a
 * guardian, and two parts that stand alone on a canvas. The window samples prepare shared state in
 * Choose, such as captivity, the selected building or the items wanted, and a subclass that needs
 * more calls the base first. CityGuardianChange acts on the open window instead. The two Gallery
 * pages build their part directly in a side panel, without a dialog.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.Inventories;

namespace Tarvenor.Gallery.Screens;

[Preview("Building.Pit")]
class GuardianOverviewSample : WindowSample<PitScene>;

[SceneBuilder("Building.Pit.Away")]
sealed class GuardianOverviewWithoutSome : GuardianOverviewSample
{
    protected override void Choose() => SampleGuardians.AddCaptivity();
}

[Preview("Dialog.PitInfo")]
class CityGuardianChoice : WindowSample<PitInfoScene>
{
    protected override void Choose() => SampleCity.Choose(UiBuildingType.Pit);
}

/// <summary>Another guardian than the one that watches over the city is chosen.</summary>
[SceneBuilder("Dialog.PitInfo.Other")]
sealed class CityGuardianChange : CityGuardianChoice
{
    protected override void Act(SceneObject window)
    {
        var choice = window.GetInChildren<UiGuardianQuickSelection>()!;
        // The delay gives the selection time to create its entries before one of them is picked.
        choice.DelayedCall(0.1f, () => choice.SelectEntry(1, "MONSTER_ASSASSIN_CROCODILE"));
    }
}

[SceneBuilder("Dialog.PitInfo.Empty")]
sealed class CityGuardianChoiceWithoutGuardians : CityGuardianChoice
{
    protected override void Choose()
    {
        base.Choose();
        // Two empty lists leave the model without guardians. The pit was selected by the base and
        // stays so, which is why the dialog still has its building.
        Get<GuardiansModel>().Initialize([], []);
    }
}

[SceneBuilder("Dialog.Inventory.Guardian")]
sealed class InventoryForGuardian : WindowSample<InventoryScene>
{
    protected override void Choose() => SampleGuardians.ChooseForItems(UiInventoryContext.GuardianXp);
}

[SceneBuilder("Dialog.Inventory.GuardianMaterial")]
sealed class InventoryForGuardianMaterial : WindowSample<InventoryScene>
{
    protected override void Choose() => SampleGuardians.ChooseForItems(UiInventoryContext.GuardianMaterial);
}

[SceneBuilder("Overlay.UseMultipleItems.Guardian")]
sealed class ExperienceForGuardian : WindowSample<UseMultipleItemsScene>
{
    protected override void Choose()
    {
        SampleGuardians.ChooseForItems(UiInventoryContext.GuardianXp);
        // The context set by the line before says what the items are for; this names the item. The
        // two remaining values are not needed for the sample and stay null.
        UiView.SelectionModel.UseMultipleItemsOverlayData.Set(SampleGuardians.EXPERIENCE_ITEM, null, null);
    }
}

[Preview("Dialog.PremiumGuardianMaterialAdded")]
sealed class PremiumMaterialSample : WindowSample<PremiumGuardianMaterialScene>
{
    /// <summary>
    /// The overview of guardian dialogs shows this one as not yet summoned, so its material still
    /// has a use.
    /// </summary>
    protected override void Choose() => UiView.SelectionModel.SelectedGuardian = new("MONSTER_HEALER_PHOENIX", UiView.Data.PlayerDataProvider.GetId());
}

/// <summary>The advertisement alone, because the upgrade panel shows it only when there is a shop.</summary>
[SceneBuilder("Gallery.GuardianTeaser")]
sealed class GuardianTeaserPage : SampleScreen
{
    protected override void Fill(SceneObject canvas)
    {
        var panel = canvas.SidePanel("Guardian teaser");
        var teaser = panel.Content.GuardianTeaser();
        // The teaser is built at once but gets its guardian only when the opener runs, after the
        // canvas has been filled.
        canvas.Add<OpensLater>(opener => opener.Open = () => teaser.Initialize("MONSTER_HEALER_PHOENIX"));
    }
}

/// <summary>Another way to choose the city guardian, for places with room for one row of cards.</summary>
[SceneBuilder("Gallery.GuardianSlider")]
sealed class GuardianSliderPage : SampleScreen
{
    protected override void Fill(SceneObject canvas) => canvas.SidePanel("Guardian slider").Content.GuardianSlider();
}
