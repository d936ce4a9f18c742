/*
 * Creates the objects of the crafting book and stores them in the authored fields of its
 * components, which do the work later. Fill adds CraftingBookDialog to the screen first, because
 * the helpers write their lists, buttons and texts into it. Objects appear in the order in which
 * they are added: slots, filters and progress in the left column, then the gear sections beside
 * it. Progress is the exception that needs no dialog, as its own CraftingBookProgressView drives
 * it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Filters;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>Builds the crafting book: slots, filters and the running task on the left, the plans on the right.
/// The tutorial finds some objects by name.</summary>
[SceneBuilder("Dialog.CraftingBook")]
sealed class CraftingBookScene : FullScreenScene
{
    const float LEFT = 400;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.CraftingBook";
        dialog.m_hideBottomBar = true;
        dialog.m_defaultTopBarResources = [UiResourceType.CraftingTome, UiResourceType.Ankh];
        screen.Veil();
        var panel = screen.FullPanel(tabs: false);
        var left = panel.Column(name: "Choice").Sized(width: LEFT);
        var view = screen.Add<CraftingBookDialog>();
        view.m_uiDialog = dialog;
        view.m_gearSlotList = Slots(left.Column(Theme.Tight, name: "Slots"));
        Filters(left.Column(Theme.Tight, name: "Filters"), view);
        left.Space();
        Progress(left);
        view.m_gearSectionView = panel.GearSections();
        view.m_filterPopup = screen.FilterPopup();
    }

    static CraftingBookSlotList Slots(SceneObject column)
    {
        // This row is the template that the list below receives as m_entry, so its look applies to
        // each tab.
        var entry = column.EntryRow<CraftingBookSlotEntry>(Theme.Row72);
        entry.m_icon = entry.SceneObject.Icon("slot/default", Theme.Row56);
        entry.m_text = entry.SceneObject.Text("", Theme.Heading, name: "Name");
        // The text takes the width that the icon leaves free.
        entry.m_text.SceneObject.Flexible();
        entry.m_textSkin = entry.m_text.Skin();
        entry.m_textStyleDefault = new() { Color = Theme.Sand100 };
        entry.m_textStyleSelected = new() { Color = Theme.Gold400 };
        return column.Add<CraftingBookSlotList>(list =>
        {
            list.m_entry = entry;
            // A selected tab is marked by the two text styles above, which CraftingBookSlotEntry
            // switches.
            list.m_activateGradientIndicator = false;
        });
    }

    static void Filters(SceneObject column, CraftingBookDialog view)
    {
        view.m_rarityFilterButton = column.FilterButton("Rarity Filter", out view.m_rarityFilterText);
        view.m_categoryFilterButton = column.FilterButton("Category Filter", out view.m_categoryFilterText);
        view.m_craftableFilterButton = column.FilterButton("Craftable Filter", out view.m_craftableFilterText);
        // Reads the text that the out argument stored above, so it has to follow the creation of
        // that button.
        view.m_rarityFilterTextSkin = view.m_rarityFilterText.Skin();
        view.m_rarityFilterEntryIcon = Art.Of(Sign.Gem);
        view.m_categoryFilterStyleSelector = view.m_categoryFilterText.FilterStyle();
    }

    static void Progress(SceneObject column)
    {
        const float icon = 56;
        var view = column.Box("Forge");
        view.Add<VerticalLayout>();
        // The card sits in a box of its own because the view hides the card while the forge is
        // idle. The view is on the outer box, which stays active and can show the card again.
        var card = view.Card(Theme.Gold400);
        card.Get<VerticalLayout>()!.Spacing = Theme.Tight;
        var head = card.Line(name: "Gear");
        var picture = head.GearIcon(icon);
        var name = head.Lines("", Theme.Value, align: Align.MiddleLeft, name: "Name");
        name.SceneObject.Flexible();
        var bar = card.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.TimerDefault);
        var cancel = head.Tool(Sign.Close, ButtonKind.Red);
        // The name is set by hand, as the Tool call takes none here.
        cancel.SceneObject.Name = "Cancel";
        var cancelButton = cancel.Add<UiButton>();
        var speedUp = card.SpeedUpButton();
        speedUp.m_linkedProgressBar = bar;
        // The view shows either this button or the bar with the speed-up button, so they share the
        // card without being visible together.
        var claim = card.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.claim"), height: Theme.FootButton);
        var claimButton = claim.Add<UiButton>(button => button.m_isSubmitButton = true);
        view.Add<CraftingBookProgressView>(progress =>
        {
            progress.m_progressRootObject = card;
            progress.m_icon = picture;
            progress.m_gearItemName = name;
            progress.m_gearItemTextSkin = name.Skin();
            progress.m_progressBar = bar;
            progress.m_btCancel = cancelButton;
            progress.m_btSpeedUp = speedUp;
            progress.m_btClaim = claimButton;
        });
    }
}
