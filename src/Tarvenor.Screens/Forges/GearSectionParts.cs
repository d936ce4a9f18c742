/*
 * Assembles the object tree of the crafting book's plan list and hands the finished pieces to view
 * components through their fields. GearSections is the entry: it builds one tier heading and one
 * gear list, which the section view receives as templates, together with an empty notice and a
 * tween. The gear list makes its rows through Plan, which in turn builds the modifier lines and
 * the cost grid. Nothing here reads game data; texts that depend on a plan start empty and are
 * filled by the components.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>Builds the crafting book's plans: a heading for each tier, and the rows below it.</summary>
static class GearSectionParts
{
    const float ICON = 104, DETAILS = 368, OPEN = 112, ARROW = 24, MATERIAL = 40, OPENING_SECONDS = 0.25f;
    /// <summary>
    /// Rows made in advance for each entry. A plan with two costs leaves the last two of the four
    /// hidden, and a fifth cost would not appear, because the cost list walks its rows and not the
    /// costs.
    /// </summary>
    const int MODIFIERS = 3, COSTS = 4;

    static readonly UiStyleSelector.Styles s_tierStyles = new(new UiTextStyle { Color = Theme.Sand100 },
        new UiTextStyle { Color = Theme.Gold400 }, new UiTextStyle { Color = Theme.Mist400 });
    /// <summary>
    /// Missing is passed as the Disabled style because UiCraftingBookEntryCostEntry selects that
    /// type when the stock is below the need.
    /// </summary>
    static readonly UiStyleSelector.Styles s_amountStyles = new(AmountStyles.Plain, Disabled: AmountStyles.Missing);

    /// <summary>
    /// Appends the column to the panel and returns its view with the templates already set. The
    /// panel must lie inside a ScrollView, which List looks for among the parents.
    /// </summary>
    public static CraftingBookGearSectionView GearSections(this SceneObject panel)
    {
        var sections = panel.Column(Theme.Tight, name: "Plans").Flexible();
        var heading = Heading(sections);
        var list = List(sections);
        var nothing = sections.Empty("action/m_craftingBook", UiTextTools.Localize("base.crafting.no_plans"));
        var tween = sections.Add<UiFloatTween>(t => t.m_durationSec = OPENING_SECONDS);
        return sections.Add<CraftingBookGearSectionView>(view =>
        {
            view.m_gearListTemplate = list;
            view.m_gearAccordionTemplate = heading;
            view.m_layout = sections.Get<VerticalLayout>()!;
            view.m_openingTween = tween;
            view.m_emptyInfoComponent = nothing;
        });
    }

    /// <summary>
    /// The word and the number are separate texts, and the accordion's m_name gets the number, so
    /// writing a tier there leaves the localized word untouched.
    /// </summary>
    static CraftingBookTierAccordion Heading(SceneObject sections)
    {
        var row = sections.Row<Button>(Theme.Row56, "Tier");
        var o = row.SceneObject;
        o.Box("Side").Sized(0, 0);
        var word = o.Text(UiTextTools.Localize("base.label.tier"), Theme.Heading, name: "Word");
        var number = o.Text("", Theme.Heading, name: "Number");
        number.SceneObject.Flexible();
        var arrow = o.Sign(Sign.Next, Theme.Gold400, ARROW);
        // One selector colours both texts: the word is its target and the number an additional
        // one, so they cannot differ in style.
        var words = o.Add<UiStyleSelector>(s =>
        {
            s.m_target = word.Skin();
            s.m_additionalTargets = [number.Skin()];
            s.m_styles = s_tierStyles;
        });
        var way = arrow.Add<UiStyleSelector>(s =>
        {
            s.m_target = arrow.Skin();
            s.m_styles = new(new UiImageStyle { Image = new(Art.Of(Sign.Next)) }, new UiImageStyle { Image = new(Art.Of(Sign.Down)) });
        });
        // Joins both selectors, so that one switch changes colour and arrow together: the first
        // style is Sand100 with the Next sign, the second Gold400 with the Down sign.
        var switcher = o.Add<UiStyleSwitcher>(s => s.m_selectors = [words, way]);
        var button = o.Add<UiButton>();
        return o.Add<CraftingBookTierAccordion>(tier =>
        {
            tier.m_name = number;
            tier.m_button = button;
            tier.m_row = row;
            tier.m_styleSwitcher = switcher;
        });
    }

    static CraftingBookGearListContainer List(SceneObject sections)
    {
        // The list starts closed, with no height. Its container receives the LayoutElement below,
        // through which the height can be changed.
        var container = sections.Column(0, name: "Gear list").Sized(height: 0);
        // Plan is passed as the method that builds a row, so it must return an entry with its
        // fields set.
        var list = container.PooledList<CraftingBookGearList>(Plan);
        list.m_activateGradientIndicator = false;
        list.m_scrollToListIndex = list.Add<UiScrollToListIndex>(scroll =>
        {
            scroll.m_list = list;
            // The search goes up through the parents and includes inactive ones, so the list can
            // be built while its screen is hidden. Without a ScrollView above, the field would be
            // null.
            scroll.m_scrollRect = list.GetInParents<ScrollView>(inactive: true)!;
        });
        return container.Add<CraftingBookGearListContainer>(c => (c.m_list, c.m_layout) = (list, container.Get<LayoutElement>()!));
    }

    static CraftingBookGearEntry Plan(SceneObject rows)
    {
        var entry = rows.EntryRow<CraftingBookGearEntry>(Theme.Row120);
        var o = entry.SceneObject;
        var icon = o.GearIcon(ICON);
        var title = o.Column(Theme.Tight, name: "Title").Flexible();
        title.Get<VerticalLayout>()!.ChildAlign = Align.MiddleLeft;
        var name = title.Text("", Theme.Heading, name: "Name");
        var progress = title.Bar(0, Theme.Gold400, thin: true);
        var modifiers = o.Column(Theme.Tight, name: "Modifiers").Sized(width: DETAILS);
        modifiers.Get<VerticalLayout>()!.ChildAlign = Align.MiddleLeft;
        var costs = o.Box("Costs").Sized(width: DETAILS);
        var open = o.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.crafting.open_plan"));
        open.SceneObject.Sized(width: OPEN).Name = "Open Button";

        entry.m_icon = icon;
        entry.m_name = name;
        entry.m_nameFontSkin = name.Skin();
        entry.m_progressFill = progress;
        entry.m_modifiersContainer = modifiers;
        entry.m_modifierRows = [.. Enumerable.Range(0, MODIFIERS).Select(_ => Modifier(modifiers))];
        entry.m_costsContainer = costs;
        entry.m_costs = Costs(costs);
        entry.m_gotoPlanButton = open.Add<UiButton>();
        return entry;
    }

    static ModifierRow Modifier(SceneObject column)
    {
        var line = column.Line(Theme.Tight, name: "Modifier");
        var name = line.Text("", Theme.Small, name: "Name");
        // The name takes the free width, which pushes the value to the right edge.
        name.SceneObject.Flexible();
        var value = line.Text("", Theme.Strong, Align.MiddleRight, "Value");
        value.Get<LayoutElement>()!.MinWidth = -1;
        return line.Add<ModifierRow>(row => (row.m_name, row.m_value) = (name, value));
    }

    static UiCraftingBookEntryCostList Costs(SceneObject box)
    {
        box.Add<GridLayout>(grid =>
        {
            // Two cells and the gap between them fill DETAILS exactly, so each is half of 368 less
            // one Theme.Gap. The division by 2 and the column count below must change together.
            grid.Cell = new((DETAILS - Theme.Gap) / 2, MATERIAL);
            grid.Spacing = new(Theme.Gap, Theme.Tight);
            grid.Constraint = GridConstraint.Columns;
            grid.ConstraintCount = 2;
        });
        return box.Add<UiCraftingBookEntryCostList>(list => list.m_entries = [.. Enumerable.Range(0, COSTS).Select(_ => Cost(box))]);
    }

    static UiCraftingBookEntryCostEntry Cost(SceneObject grid)
    {
        var line = grid.Line(Theme.Tight, name: "Cost");
        var icon = line.GameIcon(MATERIAL);
        var current = line.Text("", Theme.Value, name: "Current");
        line.Text(UiTextTools.Localize("base.ui.x_of_y_separator"), Theme.Label, name: "Of");
        var needed = line.Text("", Theme.Value.In(Theme.Sand300), name: "Needed");
        // The selector sits on the current amount alone. The needed amount keeps its Sand300
        // colour when the material is missing.
        var style = current.Add<UiStyleSelector>(s =>
        {
            s.m_target = current.Skin();
            s.m_styles = s_amountStyles;
        });
        return line.Add<UiCraftingBookEntryCostEntry>(cost =>
        {
            cost.m_materialIcon = icon;
            cost.m_currentAmountText = current;
            cost.m_neededAmountText = needed;
            cost.m_currentAmountTextStyle = style;
        });
    }
}
