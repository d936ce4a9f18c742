/*
 * Builds report modules as object trees: each public method creates one module under the given
 * parent and returns its view component with the authored fields filled. The data come later, when
 * the view updates, so many texts are created without content. Objects stand in the order of their
 * creation, and the view component is added last because it refers to the parts made before it.
 * The two comparisons, PowerComposition and Modifiers, share Sides, Rows and Value so that their
 * columns match.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.ContinuousEvents;
using Tarvenor.Ui.Screens.Reports.Participants;
using Tarvenor.Ui.Screens.Reports.Troops;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Screens.ScheduledEvents;
using Tarvenor.Ui.Screens.Watchtowers;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Places;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>Builds the modules of reports, except those about participants and their troops.</summary>
static class ModuleParts
{
    /// <summary>
    /// POWER is the width of one side's column. Names and values must both use it, or the names
    /// would no longer stand above their values.
    /// </summary>
    const float LINE = 48, GOOD = 56, GOOD_WIDTH = 176, REWARD = 96, POWER = 184, BUILDING = 96, BUILDING_WIDTH = 144;
    const int MOST_LINES = 4;

    /// <summary>
    /// Goods and shrine are separate columns, and the view receives the container of each, so it
    /// can switch one without the other.
    /// </summary>
    public static UiReportResources Resources(this SceneObject parent)
    {
        var module = parent.Column(name: "Resources");
        var goods = module.Column(name: "Goods");
        var headline = goods.Section(" ").Title;
        var subline = goods.Text("", Theme.Small, name: "Share");
        var list = Goods(goods);
        var shrine = module.Column(name: "Shrine");
        var target = shrine.ProposedTarget();
        return module.Add<UiReportResources>(resources =>
        {
            resources.m_resourcesContainer = goods;
            (resources.m_headlineText, resources.m_subline) = (headline, subline);
            resources.m_reportResources = list;
            (resources.m_shrineContainer, resources.m_shrineInfo) = (shrine, target);
        });
    }

    /// <summary>
    /// Builds one good as the pattern for the list: icon and amount are wrapped in a UiItemSlot,
    /// the slot in a UiReportResourceEntry, and the list holds that entry as m_entry. Of a cell's
    /// width of 176 the icon takes 56, which leaves the amount 120 less the gap between them.
    /// </summary>
    static UiReportResourceList Goods(SceneObject parent)
    {
        var grid = parent.Box("Goods");
        grid.Add<GridLayout>(g => (g.Cell, g.Spacing) = (new(GOOD_WIDTH, GOOD), new(Theme.Gap, Theme.Tight)));
        var good = grid.Line(Theme.Tight, name: "Good");
        var icon = good.GameIcon(GOOD);
        var amount = good.Text("", Theme.Value, name: "Amount");
        amount.SceneObject.Flexible();
        var item = good.Add<UiItemSlot>(slot => (slot.m_icon, slot.m_itemCount) = (icon, amount));
        var entry = good.Add<UiReportResourceEntry>(e => e.m_item = item);
        return grid.Add<UiReportResourceList>(l => l.m_entry = entry);
    }

    public static UiReportRewardList Rewards(this SceneObject parent)
    {
        var module = parent.Column(name: "Rewards");
        module.Section(UiTextTools.Localize("base.label.rewards"));
        var list = module.RewardList(REWARD);
        return module.Add<UiReportRewardList>(rewards => rewards.m_itemList = list);
    }

    public static UiReportContinuousEvent ContinuousEvent(this SceneObject parent) =>
        parent.Event<UiReportContinuousEvent>((report, module) => report.m_event = module.EventCard(opensDetails: false, hasTime: false));

    public static UiReportScheduledEvent ScheduledEvent(this SceneObject parent) =>
        parent.Event<UiReportScheduledEvent>((report, module) => report.m_entry = module.ScheduledEventCard(UiScheduledEventProgressBar.Mode.Static));

    /// <param name="addCard">Adds the event's card below the headline.</param>
    static T Event<T>(this SceneObject parent, Action<T, SceneObject> addCard) where T : UiReportEvent, new()
    {
        // Shared frame of the event modules: headline, card, rewards and button. The callers
        // differ only in the view type and in the card that addCard creates.
        var module = parent.Column(name: "Event");
        var headline = module.Text("", Theme.Title, name: "Headline");
        // Reserves the place of the card between headline and rewards, since the card itself is
        // created only at the end.
        var about = module.Column(name: "Result");
        module.Section(UiTextTools.Localize("base.label.rewards"));
        var text = module.Lines("", Theme.Quiet, name: "Text");
        var rewards = module.RewardList(REWARD);
        var button = GoTo(module, "button_events");
        return module.Add<T>(result =>
        {
            result.m_headline = headline;
            // The card can be made only here, because addCard stores it in a field of the new
            // component. It still appears in its reserved column above the rewards.
            addCard(result, about);
            (result.m_rewardsText, result.m_rewardsList) = (text, rewards);
            result.m_gotoButton = button;
        });
    }

    /// <summary>
    /// One card holds the names of both sides, a list with a row for each troop attribute and,
    /// below it, a list with a row for each pair of guardians. Each list gets one row as its
    /// pattern.
    /// </summary>
    public static UiReportPowerComposition PowerComposition(this SceneObject parent)
    {
        var module = parent.Column(name: "Power");
        module.Section(ReportTexts.Get("power_composition"));
        var card = module.Card();
        var (left, right) = Sides(card, POWER);
        var troops = Rows(card, out var row);
        var type = row.Text("", Theme.Body.In(Theme.Sand300), name: "Kind");
        type.SceneObject.Flexible();
        // The tuple is evaluated from left to right, so the first Value call creates the left
        // column and the second the right one. Swapping them would put the numbers under the wrong
        // names. The flexible type text before them takes the remaining width.
        var entry = row.Add<UiReportPowerCompositionTroopEntry>(e => (e.m_type, e.m_powerLeft, e.m_powerRight) = (type, Value(row, POWER), Value(row, POWER)));
        var list = troops.Add<UiList>(l => l.m_entry = entry);
        var guardians = card.Column(0, name: "Guardians");
        var pair = guardians.Shares(LINE, Theme.Pad, "Guardians");
        // Both sides sit in one shared line, each with an equal share. Here too the first call
        // makes the left side.
        var guardian = pair.Add<UiReportPowerCompositionGuardianEntry>(e => (e.m_left, e.m_right) = (Guardian(pair), Guardian(pair)));
        var guardianList = guardians.Add<UiList>(l => l.m_entry = guardian);
        return module.Add<UiReportPowerComposition>(power =>
        {
            (power.m_headlineLeft, power.m_headlineRight) = (left, right);
            (power.m_troops, power.m_guardians) = (list, guardianList);
        });
    }

    static UiReportGuardianTextEntry Guardian(SceneObject pair)
    {
        // The column keeps its place when the side has no guardian.
        var entry = pair.Column(0, name: "Side").Share().TextEntry<UiReportGuardianTextEntry>();
        // Only m_key is a target, so the quality colours that text and no other text of the entry.
        entry.m_textColor = entry.Add<UiQualityColor>(c => (c.m_mode, c.m_targets) = (UiQualityColor.Mode.Guardian, [entry.m_key]));
        return entry;
    }

    /// <summary>
    /// Creates a notice for reports without bonuses and one card for a group of bonuses.
    /// UiReportModifiers clones the card for each source and shows the notice when there is no
    /// group.
    /// </summary>
    public static UiReportModifiers Modifiers(this SceneObject parent)
    {
        var module = parent.Column(name: "Modifiers");
        var nothing = module.Text(ReportTexts.Get("no_modifiers"), Theme.Quiet, name: "Nothing").SceneObject;
        var card = module.Card();
        // Only clones are activated later. If the template stayed active, a card without content
        // would stand among the real groups.
        card.SetActive(false);
        var source = card.Text("", Theme.Heading, name: "Source");
        var (left, right) = Sides(card, POWER);
        var rows = Rows(card, out var row);
        var type = row.Text("", Theme.Body.In(Theme.Sand300), name: "Bonus");
        (type.Wrap, type.LineSpacing) = (true, Theme.Small.LineSpacing);        // Two lines of the smallest text fit.
        // The fixed height keeps the rows even: a long bonus name wraps within 48 instead of
        // stretching its row.
        type.SceneObject.Sized(height: LINE).Flexible();
        var arrow = row.Sign(Sign.Up, Theme.Positive, Theme.SmallSign);
        var entry = row.Add<UiReportModifierEntry>(e =>
        {
            (e.m_type, e.m_arrow) = (type, arrow);
            (e.m_valueLeft, e.m_valueRight) = (Value(row, POWER), Value(row, POWER));
        });
        var list = rows.Add<UiList>(l => l.m_entry = entry);
        var template = card.Add<UiReportModifiersBySource>(group =>
        {
            (group.m_modifierSource, group.m_list) = (source, list);
            (group.m_headlineLeft, group.m_headlineRight) = (left, right);
        });
        return module.Add<UiReportModifiers>(modifiers => (modifiers.m_modifierList, modifiers.m_nothing) = (template, nothing));
    }

    /// <summary>
    /// Has no module column around it: the card is itself the module and carries the view.
    /// </summary>
    public static UiReportAllianceBuildingTarget AllianceBuildingTarget(this SceneObject parent)
    {
        var card = parent.Card();
        var line = card.Line(name: "Building").Sized(height: BUILDING);
        var preview = line.Box("Picture").Sized(BUILDING_WIDTH, BUILDING).BuildingPreview();
        var (name, level) = line.Pair("", "");
        // The parent that holds name and level takes the free width of the line, which keeps the
        // location link at the far end.
        name.Transform.Parent!.SceneObject.Flexible();
        var place = line.LocationLink(withDistance: false);
        // The name is in the hostile colour by default and in the ally colour when selected. The
        // view flips this through the switcher on the card, so the selector must be registered
        // there.
        var selector = name.Add<UiStyleSelector>(s => (s.m_target, s.m_styles) = (name.Skin(), new(
            new UiGraphicStyle { Color = Theme.Of(Relation.Hostile) }, Selected: new UiGraphicStyle { Color = Theme.Of(Relation.Ally) })));
        var style = card.Add<UiStyleSwitcher>(s => s.m_selectors = [selector]);
        return card.Add<UiReportAllianceBuildingTarget>(target =>
        {
            target.m_allianceBuildingPreview = preview;
            (target.m_buildingName, target.m_levelText) = (name, level);
            target.m_location = place;
            target.m_ownBuildingStyleSwitcher = style;
        });
    }

    public static UiReportAllianceBuildingsConstructed ConstructedDetails(this SceneObject parent)
    {
        var module = parent.Column(name: "Constructed");
        var button = GoTo(module, "button_alliance_buildings");
        return module.Add<UiReportAllianceBuildingsConstructed>(details => details.m_gotoButton = button);
    }

    /// <summary>
    /// Both explanations are built with their final texts. The view activates exactly one of them,
    /// depending on whether the building was a citadel.
    /// </summary>
    public static UiReportAllianceBuildingsDemolish DemolishDetails(this SceneObject parent)
    {
        var module = parent.Column(name: "Demolished");
        var citadel = module.Lines(ReportTexts.Get("territory_citadel_lost"), Theme.Quiet, MOST_LINES).SceneObject;
        var ground = module.Lines(ReportTexts.Get("territory_resource_lost"), Theme.Quiet, MOST_LINES).SceneObject;
        return module.Add<UiReportAllianceBuildingsDemolish>(details => (details.m_citadelReport, details.m_resourceGroundReport) = (citadel, ground));
    }

    public static UiReportAllianceBuildingsDestroyed DestroyedDetails(this SceneObject parent)
    {
        var module = parent.Column(name: "Destroyed");
        // This text depends on the report's summary and is set by the view, while the line about
        // losses below is fixed and is only switched on or off.
        var info = module.Lines("", Theme.Quiet, MOST_LINES, name: "Info");
        var losses = module.Text(ReportTexts.Get("troops_were_lost"), Theme.Quiet, name: "Losses").SceneObject;
        return module.Add<UiReportAllianceBuildingsDestroyed>(details => (details.m_infoText, details.m_lossesText) = (info, losses));
    }

    /// <summary>The names of both sides above two columns of values.</summary>
    static (UiReportRole Left, UiReportRole Right) Sides(SceneObject card, float width)
    {
        var line = card.Line(Theme.Tight, name: "Sides");
        // The space fills the part of the line that the flexible label takes in the rows below,
        // and so moves both names to the right, above their values.
        line.Space();
        return (line.RoleOfColumn(width), line.RoleOfColumn(width));
    }

    /// <summary>
    /// Returns the container, to which the caller adds the UiList, and gives out its single row, to
    /// which the caller adds the entry component. The list then takes that entry as its pattern.
    /// </summary>
    static SceneObject Rows(SceneObject card, out SceneObject row)
    {
        var rows = card.Column(0, name: "Rows");
        row = rows.Line(Theme.Tight, name: "Row").Sized(height: LINE);
        return rows;
    }

    static Text Value(SceneObject row, float width)
    {
        var text = row.Text("", Theme.Value, Align.MiddleRight, "Value");
        // The width is fixed because numbers of different length would otherwise shift the columns
        // from row to row.
        text.SceneObject.Sized(width: width);
        return text;
    }

    /// <summary>
    /// The button comes without an action. The view that receives it sets the click callback when
    /// it wakes.
    /// </summary>
    static UiButton GoTo(SceneObject module, string key) => module.Shares(Theme.Button, name: "Way")
        .Button(ButtonKind.LightBlue, ReportTexts.Get(key)).SceneObject.Share().Add<UiButton>();
}
