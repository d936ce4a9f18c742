/*
 * Assembles the parade ground screen and wires its pieces into the components that run it. Fill
 * puts the tabs, the unit list and the city guardian on the left, and on the right one card that
 * holds both the army's statistics and the details of a unit. UiParadeGroundDialog is added before
 * either side, because the tab list, the troop list and the tiles' owner refer to it, and its own
 * fields are filled as the parts become ready. The statistics come from the four StatRow tables,
 * one clickable row per entry.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.ProgressBars;
using Tarvenor.Ui.Widgets.Troops;
using static Tarvenor.Ui.Screens.Parades.ParadeGroundPopupContext.PopupType;
using static Tarvenor.Vocabulary.UiModifierTarget;
using StatRow = (Tarvenor.Ui.Screens.Parades.ParadeGroundPopupContext.PopupType Type, Tarvenor.Vocabulary.UiModifierTarget Target, string Key, string Icon);

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>Builds the parade ground: the units on the left, and the army's numbers or the details of one unit on the right.</summary>
[SceneBuilder("Dialog.ParadeGround")]
sealed class ParadeGroundScene : FullScreenScene
{
    /// <summary>
    /// The order here is the order on the screen. MaxFortifications has Invalid as its target, so
    /// code that reads the target must allow for rows without a modifier.
    /// </summary>
    static readonly StatRow[] s_siegeTotals =
    [
        (TotalStats, FortificationDamage, "base.label.attack", "modifier/MODIFIER_FORTIFICATION_DAMAGE"),
        (TotalStats, FortificationDefense, "base.label.defense", "modifier/MODIFIER_FORTIFICATION_DEFENSE"),
        (MaxFortifications, Invalid, "base.parade.stat_max_fortifications", "attribute/Fortification"),
    ];

    /// <summary>
    /// Targets, keys and icons are the same as for the totals above; only the type tells a bonus
    /// from a total.
    /// </summary>
    static readonly StatRow[] s_siegeBonuses =
    [
        (RelativeModifier, FortificationDamage, "base.label.attack", "modifier/MODIFIER_FORTIFICATION_DAMAGE"),
        (RelativeModifier, FortificationDefense, "base.label.defense", "modifier/MODIFIER_FORTIFICATION_DEFENSE"),
    ];

    /// <summary>
    /// Elemental damage has the target Invalid here but TroopElementalForce among the bonuses, so a
    /// total cannot be matched to its bonus by target alone.
    /// </summary>
    static readonly StatRow[] s_mainTotals =
    [
        (TotalStats, TroopFieldDamage, "base.label.attack", "modifier/MODIFIER_TROOP_FIELD_DAMAGE"),
        (TotalStats, TroopDefense, "base.label.defense", "modifier/MODIFIER_TROOP_DEFENSE"),
        (TotalStats, Invalid, "base.parade.total_stat_elemental_damage", "modifier/MODIFIER_TROOP_ELEMENTAL_FORCE"),
    ];

    static readonly StatRow[] s_mainBonuses =
    [
        (RelativeModifier, TroopFieldDamage, "base.label.attack", "modifier/MODIFIER_TROOP_FIELD_DAMAGE"),
        (RelativeModifier, TroopDefense, "base.label.defense", "modifier/MODIFIER_TROOP_DEFENSE"),
        (RelativeModifier, TroopElementalForce, "enums.UiModifierTarget.TroopElementalForce", "modifier/MODIFIER_TROOP_ELEMENTAL_FORCE"),
        (ElementalProtection, Invalid, "base.parade.stat_elemental_protection", "modifier/MODIFIER_FIRE_PROTECTION"),
    ];

    /// <summary>
    /// Ratios builds both the bar fills and the legend from this list, so a position means the same
    /// group in each. Code that sets the shares has to follow the order infantry, cavalry, ranged.
    /// </summary>
    static readonly (UiTroopAttribute Attribute, Color Color)[] s_groups =
        [(UiTroopAttribute.Infantry, Theme.Negative), (UiTroopAttribute.Cavalry, Theme.Sky), (UiTroopAttribute.Ranged, Theme.Positive)];

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.ParadeGround";
        dialog.m_hideBottomBar = true;
        screen.Veil();
        screen.Add<UiDeselectPointOfInterestWhenClosed>();
        var panel = screen.FullPanel(tabs: false, Landmark.Camp);
        // Added this early because Tabs and Units store a reference to it; its own fields are
        // still empty at that point.
        var view = screen.Add<UiParadeGroundDialog>();
        var left = panel.Column(name: "Units").Flexible();
        Tabs(left, view);
        Units(left, view);
        left.CityGuardianRow();
        var right = panel.Card().Sized(width: Theme.Column);
        view.m_dialog = dialog;
        view.m_overview = Statistics(right);
        view.m_details = right.Column(name: "Details").Flexible(height: 1);
        view.m_troopInfo = view.m_details.TroopInfo(out _);
        view.m_details.Space();
        view.m_backButton = view.m_details.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.label.back"), Sign.Back, height: Theme.FootButton)
            .Add<UiButton>();
        // The details share the card with the statistics, so they start hidden and the card opens
        // with the overview.
        view.m_details.SetActive(false);
    }

    static void Tabs(SceneObject left, UiParadeGroundDialog dialog)
    {
        // The order of the labels fixes the choices: index 0 is the siege tab and index 1 the main
        // tab, as assigned below.
        var tabs = left.Segments(1, UiTextTools.Localize("base.parade.tab_siege"), UiTextTools.Localize("base.parade.tab_main"));
        tabs.Add<UiParadeGroundTabList>(t =>
        {
            t.m_dialog = dialog;
            (t.m_siegeButton, t.m_mainButton) = (tabs.Choices[0], tabs.Choices[1]);
        });
    }

    /// <summary>
    /// Creates the objects from the outside in but wires them from the inside out. The tile becomes
    /// the entry of the troop list, the troop list and the separator make up a tier, and the tier
    /// becomes the entry of the tier list. Each component needs the one before it, so the order of
    /// these steps cannot be changed freely.
    /// </summary>
    static void Units(SceneObject left, UiParadeGroundDialog dialog)
    {
        var scroll = left.List();
        // Both hints sit in the scroll area itself and not among its rows. The one tier list
        // receives both, because it has to cover missing troops as well as missing fortifications.
        var noTroops = scroll.SceneObject.EmptyWithWay(UiBuildingType.Barracks, "base.parade.no_troops");
        var noFortifications = scroll.SceneObject.EmptyWithWay(UiBuildingType.Stronghold, "base.parade.no_fortifications");
        var rows = scroll.Content!.SceneObject;
        var section = rows.Column(Theme.Tight, name: "Tier");
        var separator = section.TierSection(TroopParts.TroopGrid);
        // The tiles go into the object that the separator's toggle controls, so a tier's tiles are
        // shown and hidden together.
        var grid = separator.m_visibilityToggle.m_target;
        var tile = Tile(grid);
        var units = grid.Add<UiParadeTroopList>(l =>
        {
            l.m_entry = tile;
            l.m_dialog = dialog;
        });
        var tier = section.Add<UiParadeTroopTierEntry>(e =>
        {
            e.m_tierSeparator = separator;
            e.m_troopList = units;
        });
        rows.Add<UiParadeTroopTierList>(l =>
        {
            l.m_entry = tier;
            l.m_parentScrollRect = scroll;
            l.m_noTroops = noTroops;
            l.m_noFortifications = noFortifications;
        });
    }

    static UiParadeTroopEntry Tile(SceneObject grid)
    {
        var tile = grid.TroopTile<UiParadeTroopEntry>();
        tile.m_awayOverlay = tile.m_troopSlot.SceneObject.Box("Away");
        tile.m_awayOverlay.Plate(Looks.Plain(Theme.Night900.Faded(0.6f)));
        // Stretched over the whole overlay, so that the centred text stands in the middle of the
        // picture.
        tile.m_awayOverlay.Text(UiTextTools.Localize("base.parade.away"), Theme.Strong, Align.MiddleCenter).SceneObject.Rect!.Stretch();
        // The tile as a whole takes the click, not a button inside it.
        tile.Add<Button>();
        tile.Add<UiButton>();
        return tile;
    }

    /// <summary>
    /// Builds the columns for both phases and hands them to UiArmyStats without hiding either, so
    /// the switch between them is not made here.
    /// </summary>
    static SceneObject Statistics(SceneObject card)
    {
        var column = card.Column(name: "Statistics");
        var stats = column.Add<UiArmyStats>();
        var head = column.Line(name: "Size");
        stats.m_armySizeLabel = head.Text("", Theme.Subtitle, name: "Label");
        // The label takes up the free width and so pushes the amount and the info button to the
        // right edge.
        stats.m_armySizeLabel.SceneObject.Flexible();
        stats.m_armySizeText = head.Text("", Theme.Heading, Align.MiddleRight, "Amount");
        stats.m_mainPhaseTooltipButton = head.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        stats.m_siegePhase = column.Column(name: "Siege phase");
        stats.m_mainPhase = column.Column(name: "Main phase");
        stats.m_siegePhase.Lines(UiTextTools.Localize("base.parade.phase_explanation_siege"), Theme.Quiet);
        stats.m_mainPhase.Lines(UiTextTools.Localize("base.parade.phase_explanation_main"), Theme.Quiet);
        stats.m_rpsRatios = Ratios(stats.m_mainPhase);
        // One flat array for both phases: the siege rows take positions 0 to 4 (3 totals, 2
        // bonuses) and the main rows 5 to 11 (3 totals, 4 bonuses). Building the array also
        // creates the rows, so a change of order here moves them on the screen as well.
        stats.m_stats =
        [
            .. Group(stats.m_siegePhase, "base.parade.total", s_siegeTotals), .. Group(stats.m_siegePhase, "base.parade.bonuses", s_siegeBonuses),
            .. Group(stats.m_mainPhase, "base.parade.total", s_mainTotals), .. Group(stats.m_mainPhase, "base.parade.bonuses", s_mainBonuses),
        ];
        return column;
    }

    static UiRatioBar Ratios(SceneObject column)
    {
        const float barHeight = 16, legendHeight = 56;
        var block = column.Column(Theme.Tight, name: "Shares");
        var bar = block.Box("Bar").Sized(height: barHeight);
        var legend = block.Shares(legendHeight);
        return block.Add<UiRatioBar>(b =>
        {
            // The spread runs the Select once and keeps the results. A stored query would create
            // new boxes each time it was read.
            b.m_fills = [.. s_groups.Select(group => bar.Box("Share").Plate(Looks.BarFill(group.Color, thin: true)).SceneObject.Rect!)];
            b.m_optionalPercentageNumbers = [.. s_groups.Select(group => Legend(group.Attribute, group.Color))];
        });

        Text Legend(UiTroopAttribute attribute, Color color)
        {
            var (name, amount) = legend.Pair(UiTextTools.GetTroopAttributeText(attribute, plural: true),
                "", Theme.Strong.In(color), Theme.Small, Align.MiddleCenter);
            // Applied to the object that holds both texts, so a group's name and amount stay
            // together as one column of the legend.
            name.Transform.Parent!.SceneObject.Share();
            return amount;
        }
    }

    /// <summary>
    /// The title is created first so that it stands above its rows. Select creates the rows as a
    /// side effect, and the spread makes that happen at once and in table order.
    /// </summary>
    static UiArmyStat[] Group(SceneObject phase, string titleKey, StatRow[] rows)
    {
        phase.Section(UiTextTools.Localize(titleKey));
        var list = phase.Column(Theme.Tight, name: "Rows");
        return [.. rows.Select(row => Stat(list, row))];
    }

    static UiArmyStat Stat(SceneObject list, StatRow stat)
    {
        const float picture = 40;
        // Type and target together give each of the rows a different name, such as "TotalStats
        // FortificationDamage" and "RelativeModifier FortificationDamage".
        var row = list.Row<Button>(Theme.Row56, $"{stat.Type} {stat.Target}").SceneObject;
        var icon = row.Icon(stat.Icon, picture);
        row.Text(UiTextTools.Localize(stat.Key), Theme.Quiet, name: "Name").SceneObject.Flexible();
        var value = row.Text("", Theme.Value, Align.MiddleRight, "Value");
        row.Sign(Sign.Next, Theme.Mist400, Theme.SmallSign);
        return row.Add<UiArmyStat>(s =>
        {
            // Type and target are the pair that ParadeGroundPopupContext.Setup takes, so the row
            // holds what is needed to choose its explanation.
            s.m_popupType = stat.Type;
            s.m_target = stat.Target;
            s.m_button = row.Add<UiButton>();
            s.m_picture = icon;
            s.m_value = value;
            // Gets the skin of the value text only, so a boost style does not touch the name
            // beside it.
            s.m_boostStyle = row.Add<UiBoostStyleBehaviour>(b => b.m_valueSkin = value.Skin());
        });
    }
}
