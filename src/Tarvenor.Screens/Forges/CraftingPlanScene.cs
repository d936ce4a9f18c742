/*
 * Creates the objects of the crafting plan screen and hands them to UiCraftingPlanDetailDialog,
 * which gets its references here and fills in the content later. Fill adds that dialog before
 * calling the helpers, since Product, Costs, Progress and Foot write straight into its fields,
 * while Hints and FullInventory return what they built. The order of the calls is the order on the
 * screen: costs at the top of the right card, then a space, hints, progress and the buttons.
 */
using Tarvenor.Core.Behaviours;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Widgets.Buttons;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>Builds a crafting plan: what it makes on the left, what that takes on the right. The tutorial finds some objects by name.</summary>
[SceneBuilder("Dialog.CraftingPlan")]
sealed class CraftingPlanScene : FullScreenScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.CraftingPlan";
        dialog.m_hideBottomBar = true;
        dialog.m_defaultTopBarResources = [UiResourceType.CraftingTome, UiResourceType.Ankh];
        screen.Veil();
        var panel = screen.FullPanel(tabs: false);
        var view = screen.Add<UiCraftingPlanDetailDialog>();
        view.m_dialog = dialog;
        // The product column is flexible and the card beside it has a fixed width, so extra screen
        // width goes to the product.
        Product(panel.Column(name: "Product").Flexible(), view);
        var work = panel.Card().Sized(width: Theme.Column);
        Costs(work, view);
        work.Space();
        view.m_hintsList = Hints(work);
        Progress(work, view);
        Foot(work, view);
        // Added to the screen after the panel, not inside it, so that it can cover the whole plan.
        view.m_inventoryFullPopUp = FullInventory(screen);
    }

    static void Product(SceneObject column, UiCraftingPlanDetailDialog view)
    {
        const float icon = 120;
        // The line has the same height as the icon, so both follow the one constant.
        var head = column.Line(24, name: "Gear").Sized(height: icon);
        view.m_gearIcon = head.GearIcon(icon);
        var texts = head.Column(0, name: "Texts").Flexible();
        view.m_gearName = texts.Text("", Theme.Subtitle, name: "Name");
        view.m_gearNameTextSkin = view.m_gearName.Skin();
        view.m_gearKind = texts.Text("", Theme.Quiet, name: "Kind");
        // Only the value part of the row is kept, because the label is fixed and the dialog has
        // just the number to set.
        view.m_gearPowerValue = column.Stat(UiTextTools.Localize("base.label.power"), "", "symbol/power").Value;
        column.Section(UiTextTools.Localize("base.label.improves"));
        view.m_rangeList = column.ModifierRanges();
    }

    static void Costs(SceneObject column, UiCraftingPlanDetailDialog view)
    {
        column.Section(UiTextTools.Localize("base.label.costs"));
        view.m_costList = column.PlanCosts();
        view.m_requiredGuardianMaterialAmount = column.Stat(UiTextTools.Localize("base.crafting.material_to_bind"), "", "symbol/lock").Value;
    }

    static UiTextList Hints(SceneObject column)
    {
        var hints = column.Column(0, name: "Hints");
        // This text is the template for the list's entries, so its style applies to each hint.
        var hint = hints.Text("", Theme.Body.In(Theme.Warning), name: "Hint");
        return hints.Add<UiTextList>(list => list.m_entryTemplate = hint);
    }

    static void Progress(SceneObject column, UiCraftingPlanDetailDialog view)
    {
        const float glow = 26;
        var container = column.Column(name: "In crafting");
        // The code below takes bar.Caption as not null and lets the time formatter write into it,
        // so the bar needs a caption although its first text is blank.
        var bar = container.Bar(0, Theme.Gold400, " ");
        var tip = bar.Fill.SceneObject.Box("Tip");
        // The tip is a child of the fill, anchored from (1, 0) to (1, 1) with its pivot at (1,
        // 0.5). It therefore spans the fill's height, reaches 26 inward from the right edge, and
        // moves along as the fill grows.
        tip.Rect!.Hang(new(1, 0), Vector2.One, new(1, 0.5f), Vector2.Zero, new(glow, 0));
        // The white goes from fully transparent on the left to 0.55 on the right, so the glow is
        // strongest at the front of the progress.
        tip.Plate(new(Looks.Fill(13, Paint.Across((0, Color.White.Faded(0)), (1, Color.White.Faded(0.55f))))));
        var time = bar.Caption!.Add<UiTimeFormatter>(t => t.m_valueA = bar.Caption!);
        var foot = container.Shares(Theme.FootButton, name: "Foot");
        view.m_cancelButton = BuildingParts.Button(foot, "Cancel", ButtonKind.DarkBlue, "base.ui.CANCEL").Get<UiButton>()!;
        view.m_speedUpButton = foot.SpeedUpButton();
        view.m_speedUpButton.SceneObject.Share();
        // The container holds the bar and both buttons, so the dialog can show or hide them in one
        // step.
        view.m_progressContainer = container;
        view.m_progressBar = bar;
        view.m_glowingProgressTip = tip.Transform;
        // The remaining time passes from the countdown to the formatter and from there into the
        // bar's caption, which is why the formatter is made first.
        view.m_progressTimer = time.Add<UiCountdown>(countdown => countdown.m_remainingTimeDisplay = time);
    }

    static void Foot(SceneObject column, UiCraftingPlanDetailDialog view)
    {
        // All four buttons are created side by side, and none is hidden here; the dialog has a
        // reference to each.
        var foot = column.Box("Foot");
        foot.Add<HorizontalLayout>(layout => layout.Spacing = Theme.Gap);
        view.m_goToButton = BuildingParts.Button(foot, "Go there", ButtonKind.LightBlue, "base.ui.GOTO_BUILDING", Sign.Next, height: Theme.PriceButton)
            .Get<UiButton>()!;
        view.m_getMoreButton = foot.GetMoreButton();
        view.m_startCraftingButton = BuildingParts
            .Button(foot, "StartCraftingButton", ButtonKind.Green, "base.label.craft", Sign.Clock, price: "0", height: Theme.PriceButton).AsBuyButton();
        view.m_claimButton = BuildingParts.Button(foot, "Claim", ButtonKind.Yellow, "base.ui.claim", height: Theme.PriceButton).Get<UiButton>()!;
    }

    static UiGuardianGearInventoryFullPopUp FullInventory(SceneObject screen)
    {
        var root = screen.Box("Full inventory");
        // The question cannot be closed from its panel, which leaves the two buttons below as the
        // ways out.
        var question = root.QuestionPanel(UiTextTools.Localize("base.errors.3-1060-headline"), closable: false);
        question.Content.Lines(UiTextTools.Localize("base.errors.3-1060"), Theme.Body, most: 3);
        var foot = question.Content.Shares(Theme.FootButton, name: "Foot");
        var close = BuildingParts.Button(foot, "Close", ButtonKind.DarkBlue, "base.ui.CANCEL").Get<UiButton>()!;
        var gear = BuildingParts.Button(foot, "To the gear", ButtonKind.LightBlue, "base.crafting.go_to_gear", Sign.Next).Get<UiButton>()!;
        question.FlashesWhenMissed(close, gear);
        var animation = question.Panel.Add<SimpleOpenCloseAnimation>();
        // The catcher is the object around the panel. Switching it off hides the question at the
        // start, while the root with the popup component stays active and can open it.
        var catcher = question.Panel.Transform.Parent!.SceneObject;
        catcher.SetActive(false);
        return root.Add<UiGuardianGearInventoryFullPopUp>(popup =>
        {
            popup.m_clickCatcher = catcher;
            popup.m_contentArea = question.Panel;
            popup.m_openCloseAnimation = animation;
            popup.m_closeButton = close;
            popup.m_gotoInventoryButton = gear;
        });
    }
}
