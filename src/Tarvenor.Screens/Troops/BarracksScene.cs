/*
 * Builds two views in one side panel, the list of troops by tier and the page of a single troop,
 * and a separate window for dismissing troops. Fill creates the UiBarracks first, because the
 * troop list and the page refer back to it, and then gives it the finished parts. Each helper
 * builds one part, adds its component and returns it with its fields set. The texts are mostly
 * empty here, as the components fill them at run time.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>Builds the panel of the barracks and of the stronghold.</summary>
[SceneBuilder("Building.Barracks")]
sealed class BarracksScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var panel = screen.SidePanel("");
        var barracks = screen.Add<UiBarracks>();
        var list = panel.Content.Column(name: "List");
        // Built before the tiers so that the running training stands above them in the column.
        var progress = Progress(list);
        barracks.m_tiers = Tiers(list.TallList(Theme.Tight), barracks);
        var page = panel.Content.Column(name: "Page");
        barracks.m_dialog = dialog;
        barracks.m_headline = panel.Title;
        barracks.m_list = list;
        barracks.m_info = page;
        barracks.m_progress = progress;
        // The argument is evaluated first, so the dismissal window exists before the page that
        // refers to it. It hangs on the screen rather than on the page.
        barracks.m_troopInfo = Page(page, barracks, Dismissal(screen));
        // The list is what shows at first; UiBarracks holds both columns as m_list and m_info.
        page.SetActive(false);
    }

    /// <summary>
    /// The name is a text beside the picture, but it is assigned to the slot, so whatever sets the
    /// slot's troop can reach it.
    /// </summary>
    static UiBarracksProgress Progress(SceneObject list)
    {
        var work = list.WorkCard();
        var troop = work.Title.TroopSlot(Theme.Row56);
        var texts = work.Title.Column(0, name: "Texts").Flexible();
        troop.m_troopName = texts.Text("", Theme.Value, name: "Name");
        var amount = texts.Text("", Theme.Small, name: "Amount");
        return work.Card.Add<UiBarracksProgress>(p =>
        {
            p.m_troop = troop;
            p.m_amount = amount;
            p.m_progressBar = work.Bar;
            p.m_btSpeedUp = work.SpeedUp;
            p.m_btCancel = work.Cancel;
        });
    }

    /// <summary>
    /// Builds one tier with one troop row in it, and nests them: the row is the entry of the troop
    /// list, and the section around that list is the entry of the tier list. A change to the row or
    /// the section here therefore concerns what those lists take as their pattern.
    /// </summary>
    static UiTierCategoryList Tiers(ScrollView scroll, UiBarracks barracks)
    {
        var rows = scroll.Content!.SceneObject;
        var section = rows.Column(Theme.Tight, name: "Tier");
        var separator = section.TierSection(column => column.Column(Theme.Tight, name: "Troops"));
        // The rows go into the object that the section's visibility toggle controls, so that
        // folding a tier hides its troops and leaves its heading.
        var troopRows = separator.m_visibilityToggle.m_target;
        var row = Row(troopRows);
        var troops = troopRows.Add<UiTroopList>(l =>
        {
            l.m_entry = row;
            l.m_barracks = barracks;
        });
        var tier = section.Add<UiTierCategoryEntry>(e =>
        {
            e.m_tierSeparator = separator;
            e.m_troopsOfSameTier = troops;
        });
        var scroller = scroll.Add<UiScrollToListObject>(s =>
        {
            s.m_scrollRect = scroll;
            s.m_onlyIfNotInView = true;
            s.m_speed = 0;
        });
        return rows.Add<UiTierCategoryList>(l =>
        {
            l.m_entry = tier;
            l.m_parentScrollRect = scroll;
            l.m_scrollToListObject = scroller;
        });
    }

    static UiTroopEntry Row(SceneObject rows)
    {
        var entry = rows.EntryRow<UiTroopEntry>();
        var o = entry.SceneObject;
        var slot = o.TroopSlot(Theme.Row72);
        var (name, subline) = o.Pair("", "");
        // The pair of name and subline takes the free width, which pushes the amount to the right
        // edge.
        name.Transform.Parent!.SceneObject.Flexible();
        var (amount, _) = o.Pair("", UiTextTools.Localize("base.troops.in_city"), Theme.Value, Theme.Label, Align.MiddleRight);
        slot.m_troopName = name;
        slot.m_amountLbl = amount;
        // Relies on EntryRow having put a RowPart on the same object.
        entry.m_row = o.Get<RowPart>()!;
        entry.m_troopSlot = slot;
        entry.m_troopSubline = subline;
        return entry;
    }

    /// <summary>
    /// Adds the view first and sets its fields as the widgets come into being, from the head with
    /// the dismiss button down to the foot. None of the view's code may rely on them before this
    /// method has ended.
    /// </summary>
    static UiTroopInfoBarracks Page(SceneObject page, UiBarracks barracks, UiDestroyTroopsOverlay dismissal)
    {
        const float dismissWidth = 200;
        var view = page.Add<UiTroopInfoBarracks>();
        view.m_barracks = barracks;
        view.m_destoryTroopsOverlay = dismissal;
        view.m_troopInfo = page.TroopInfo(out var head);
        view.m_troopInfo.Add<EmptyGraphic>();
        view.m_swipeController = view.m_troopInfo.Add<SwipeController>();
        var dismiss = head.Button(ButtonKind.Red, UiTextTools.Localize("base.ui.destroy_troops"));
        view.m_btDestroy = dismiss.SceneObject.Sized(width: dismissWidth).Add<UiButton>();
        view.m_btDestroyText = dismiss.Caption!;

        view.m_productionPossible = page.Column(name: "Order");
        // The section is given a blank on its right because m_most takes over that text, which is
        // nullable and must exist here.
        view.m_most = view.m_productionPossible.Section(UiTextTools.Localize("base.label.how_many"), " ").Right!;
        view.m_amountSlider = view.m_productionPossible.Amount(1, 1);
        // UiTroopInfoBarracks.PaidWith sets which costs there are and their order; Costs returns
        // one entry for each resource in the same order.
        view.m_costs = view.m_productionPossible.Costs(UiTroopInfoBarracks.PaidWith);
        var hint = page.Hint();
        view.m_restrictionContainer = hint.Box;
        view.m_restriction = hint.Text;
        Foot(page.Shares(Theme.PriceButton, name: "Foot"), view);
        return view;
    }

    /// <summary>
    /// The buttons stand in one row because several can be offered together. By
    /// TrainingControlsRule, an order that lacks only resources and has no premium restriction
    /// gives Offer and GetResources, but not Train.
    /// </summary>
    static void Foot(SceneObject foot, UiTroopInfoBarracks view)
    {
        view.m_buttonsContainer = foot;
        view.m_btInstant = foot.InstantButton("base.troops.train_now");
        view.m_inventoryButton = foot.GetMoreButton();
        view.m_btnSpeedUpOtherTraining = foot.SpeedUpButton();
        view.m_btnSpeedUpOtherTraining.SceneObject.Sized(height: Theme.PriceButton).Share();
        view.m_btGoToTemple = BuildingParts.Button(foot, "Go to the temple", ButtonKind.LightBlue,
            "base.troops.go_to_temple", Sign.Next, height: Theme.PriceButton)
            .Get<UiButton>()!;
        view.m_btBuy = foot.StartButton("base.label.train", UiModifierTarget.TrainSpeed);
        // The cast holds because StartButton assigns a UiBoostedButton. If that changes, building
        // the scene fails here with an InvalidCastException.
        view.m_btBuyBoosted = (UiBoostedButton)view.m_btBuy.m_button;
    }

    static UiDestroyTroopsOverlay Dismissal(SceneObject screen)
    {
        var window = screen.Box("Dismissal");
        // Hidden when built, so that the question does not cover the barracks from the start.
        window.SetActive(false);
        var animator = window.OpensAndCloses<UiOverlay>();
        var panel = window.QuestionPanel("");
        // The attribute text that About also creates is not handed to the overlay and stays empty
        // in this window.
        var about = TroopScreenParts.About(panel.Content.Line(name: "About"));
        var description = panel.Content.Lines("", Theme.Quiet, name: "Description");
        var amount = panel.Content.Amount(0, 0);
        var foot = panel.Content.Shares(Theme.FootButton, name: "Foot");
        var cancel = BuildingParts.Button(foot, "Keep", ButtonKind.DarkBlue, "base.ui.CANCEL");
        var destroy = BuildingParts.Button(foot, "Destroy", ButtonKind.Red, "base.ui.destroy_troops");
        return window.Add<UiDestroyTroopsOverlay>(o =>
        {
            o.m_animator = animator;
            o.m_headline = panel.Title;
            o.m_description = description;
            o.m_troopIcon = about.Card;
            o.m_tierFrame = about.Tier;
            o.m_inCity = about.Amount;
            o.m_slider = amount;
            o.m_btDestroy = destroy.Get<UiButton>()!;
            o.m_btDestroyText = destroy.Caption!;
            o.m_btCancel = cancel.Get<UiButton>()!;
        });
    }
}
