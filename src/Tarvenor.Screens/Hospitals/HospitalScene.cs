/*
 * Creates the objects of the hospital panel in code and stores them in the fields of UiHospital,
 * which later fills and switches them. Fill makes the side panel and its capacity bar, then lets
 * one helper each add the running healing, the message for an empty or full hospital, the list of
 * tiers, the choice with its costs, and the buttons. Texts created empty here get their content
 * from UiHospital.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Hospitals;

/// <summary>Builds the hospital panel.</summary>
[SceneBuilder("Building.Hospital")]
sealed class HospitalScene : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_defaultTopBarResources = [UiResourceType.Gold, UiResourceType.Food];
        var panel = screen.SidePanel(UiTextTools.GetBuildingName(UiBuildingType.Hospital));
        // The panel title is already a finished text, not a key, so it must not be localized
        // again.
        dialog.SetTopBarTitle(panel.Title.Value, localize: false);
        var view = screen.Add<UiHospital>();
        view.m_infoButton = panel.Head.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        view.m_usedCapacity = panel.Content.Bar(0, Theme.Turquoise400);
        Healing(panel.Content, view);
        NobodyWaits(panel.Content, view);
        // List, choice, costs and buttons all go into this one column, so UiHospital can hide them
        // together when nobody is wounded.
        view.m_troopsContainer = panel.Content.Column(name: "Wounded");
        Tiers(view.m_troopsContainer.TallList(Theme.Tight));
        Choice(view.m_troopsContainer, view);
        Foot(view.m_troopsContainer.Shares(Theme.PriceButton, name: "Foot"), view);
    }

    static void Healing(SceneObject content, UiHospital view)
    {
        // The card brings its own title, bar, speed-up and cancel button; only the icon and the
        // amount are added to it.
        var work = content.WorkCard();
        work.Title.Icon("building/Hospital", Theme.Row56);
        view.m_healingContainer = work.Card;
        view.m_currentHealingAmountText = work.Title.Text("", Theme.Value, name: "Amount");
        view.m_healingProgressBar = work.Bar;
        view.m_healingSpeedUpButton = work.SpeedUp;
        view.m_healingCancelButton = work.Cancel;
    }

    static void NobodyWaits(SceneObject content, UiHospital view)
    {
        const float picture = 96;
        view.m_infoContainer = content.Column(Theme.Tight, new(0, 0, Theme.Gap, 0), "Nobody waits");
        // A line of its own, because UiHospital hides the picture when the hospital is full but
        // still uses the title and text below.
        view.m_emptyDecoration = view.m_infoContainer.Line(align: Align.MiddleCenter, name: "Decoration");
        view.m_emptyDecoration.Icon("symbol/m_healPositive", picture);
        view.m_infoTitle = view.m_infoContainer.Text("", Theme.Heading, Align.MiddleCenter, "Title");
        view.m_infoDesc = view.m_infoContainer.Lines("", Theme.Quiet, align: Align.UpperCenter);
    }

    /// <summary>
    /// Builds the nested lists from the inside out, because each list needs its entry first: the
    /// troop row, the list of troops, the tier that holds this list, and finally the list of tiers.
    /// </summary>
    static void Tiers(ScrollView scroll)
    {
        var rows = scroll.Content!.SceneObject;
        var section = rows.Column(Theme.Tight, name: "Tier");
        var separator = section.TierSection(column => column.Column(Theme.Tight, name: "Troops"));
        // Troop rows are placed in the target of the separator's toggle, so that the toggle acts
        // on them and not on the separator.
        var troopRows = separator.m_visibilityToggle.m_target;
        var setup = troopRows.TroopSetupRow();
        var row = setup.Add<UiHospitalTroopTierEntry>(e => e.m_troopSetupEntry = setup);
        var troops = troopRows.Add<UiHospitalTroopTierList>(l => l.m_entry = row);
        var tier = section.Add<UiHospitalTroopTierCategoryEntry>(e =>
        {
            e.m_tierSeparator = separator;
            e.m_troopList = troops;
        });
        rows.Add<UiHospitalTroopTierCategoryList>(l =>
        {
            l.m_entry = tier;
            l.m_parentScrollRect = scroll;
        });
    }

    static void Choice(SceneObject column, UiHospital view)
    {
        const float buttonWidth = 224;
        var line = column.Line(name: "Choice");
        view.m_selectedAmount = line.Text("", Theme.Heading, name: "Chosen");
        view.m_selectedAmount.SceneObject.Flexible();
        var quick = line.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.buildings.hospital_select_all"));
        // The fixed width keeps the button's size when UiHospital swaps the caption between
        // selecting all and none.
        view.m_quickSelectionButton = quick.SceneObject.Sized(width: buttonWidth).Add<UiButton>();
        view.m_quickSelectionText = quick.Caption!;
        // The rows are taken by position: index 0 is food and index 1 is gold. Changing the order
        // here means changing the assignments below.
        var costs = column.Costs([UiResourceType.Food, UiResourceType.Gold]);
        view.m_foodCost = costs[0];
        view.m_foodCost.m_showsZero = true;
        view.m_goldCost = costs[1];
    }

    /// <summary>
    /// The start button, the inventory button and the hint take turns: UiHospital shows exactly one
    /// of them at a time, next to the instant button.
    /// </summary>
    static void Foot(SceneObject foot, UiHospital view)
    {
        view.m_instantButton = foot.InstantButton("base.troops.heal_now");
        view.m_openInventoryButton = foot.GetMoreButton();
        view.m_startHealingProcessButton = foot.StartButton("base.label.heal", UiModifierTarget.HealTime);
        // Has the height of a price button, as it stands in for one while a healing runs.
        view.m_hintAlreadyHealing = foot.Hint(UiTextTools.Localize("base.troops.already_healing")).Box.Sized(height: Theme.PriceButton).Share();
    }
}
