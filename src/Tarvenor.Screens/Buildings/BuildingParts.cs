/*
 * Supplies controls to the building scenes: each helper adds objects below the given parent and
 * returns the component or object that the caller wires to its view. Offer is the largest and
 * combines the costs, a lock banner and four footer buttons for the panels that create and
 * upgrade. Improvements wraps the row from Effect with a headline for the upgrade and progress
 * panels, while the information panel uses Effect directly.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Prices;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the controls that the building panels share.</summary>
static class BuildingParts
{
    public static UiBuildingImprovementValues Improvements(SceneObject content)
    {
        var group = content.Column(0, name: "Improvements");
        group.Section(UiTextTools.Localize("base.label.improves"));
        group.Box("Gap").Sized(height: Theme.Tight);
        var row = Effect(group);
        return group.Add<UiBuildingImprovementValues>(v => v.m_row = row);
    }

    /// <summary>The empty state of a list that a building fills, with the way there.</summary>
    public static SceneObject EmptyWithWay(this SceneObject parent, UiBuildingType building, string textKey)
    {
        // The name of the enum value is part of the picture's path: Farm gives "building/Farm".
        var empty = parent.Empty($"building/{building}", UiTextTools.Localize(textKey), UiTextTools.Localize("base.ui.GOTO_BUILDING"));
        // The search includes inactive children, so the button is found even when it is hidden.
        var button = empty.GetInChildren<ButtonPart>(inactive: true)!.Add<UiButton>();
        empty.Add<UiWayToBuilding>(way => (way.m_button, way.m_building) = (button, building));
        return empty;
    }

    /// <summary>A row for a value that can be boosted.</summary>
    public static StatPart Effect(SceneObject column)
    {
        var row = column.Stat("", "", "symbol/power");
        // Both signs start hidden and are handed to the style behaviour below. The bolt is created
        // first and therefore stands to the left of the lotus.
        SceneObject temporal = BoostSign(row, Sign.Bolt, Theme.Positive), guardian = BoostSign(row, Sign.Lotus, Theme.Sky);
        row.Add<UiBoostStyleBehaviour>(b =>
        {
            b.m_valueSkin = row.Value.Skin();
            b.m_temporalBoostIndicator = temporal;
            b.m_cityGuardianBoostIndicator = guardian;
        });
        return row;
    }

    static SceneObject BoostSign(StatPart row, Sign sign, Color color)
    {
        const float size = 20;
        var picture = row.SceneObject.Sign(sign, color, size).SceneObject;
        picture.SetActive(false);
        // Moves the sign from the end of the row to the place of the value, which shifts back by
        // one. With the value at index 2, the bolt takes 2 and the value 3; the lotus then takes 3
        // and the value 4.
        picture.Transform.SiblingIndex = row.Value.Transform.SiblingIndex;
        return picture;
    }

    /// <summary>A submit button for a panel's footer, which ignores clicks until the response arrives.</summary>
    public static ButtonPart Button(SceneObject foot, string name, ButtonKind kind, string key, Sign? sign = null,
        string glyph = "", string? price = null, float height = Theme.FootButton)
    {
        var button = foot.Button(kind, UiTextTools.Localize(key), sign, price, height, glyph);
        // Gives the button its part of the footer's width. The name set below is that of the
        // object, while the caption comes from the localized key.
        button.SceneObject.Share();
        button.SceneObject.Name = name;
        button.Add<UiButton>(b => b.m_isSubmitButton = true);
        return button;
    }

    /// <summary>Builds the costs, the blocking requirements and the buttons.</summary>
    public static UiBuildingOffer Offer(SceneObject content, UiActionButtonType action, string actionKey)
    {
        const float height = Theme.PriceButton;
        // The order of creation is the order on the panel: costs, then the restriction, then the
        // buttons.
        var costs = Costs(content, out var lines, out var duration);
        var restriction = content.Banner("symbol/lock", Theme.Warning, " ", " ").Get<BannerPart>()!;
        var foot = content.Shares(height, name: "Foot");
        var instant = Button(foot, "Finish now", ButtonKind.Instant, "base.label.finish_now", glyph: "resource/m_ankh", price: "0", height: height);
        var inventory = Button(foot, "Get more", ButtonKind.LightBlue, "base.label.buy_more", glyph: "resource/m_gold", height: height);
        var requirement = Button(foot, "Go there", ButtonKind.LightBlue, "base.ui.GOTO_BUILDING", Sign.Next, height: height);
        var buy = Button(foot, "Start", ButtonKind.Green, actionKey, Sign.Clock, price: "0", height: height);
        return content.Add<UiBuildingOffer>(o =>
        {
            o.m_action = action;
            o.m_costsContainer = costs;
            o.m_costs = lines;
            o.m_duration = duration;
            o.m_restriction = restriction;
            o.m_buttonsContainer = foot;
            // The button and its look sit on the same object. Get finds the UiButton because the
            // Button helper has already added it, so a button made in another way would need its
            // own.
            o.m_instantButton = instant.Add<UiInstantButton>(b =>
            {
                b.m_button = instant.Get<UiButton>()!;
                b.m_look = instant;
            });
            o.m_buyButton = buy.Add<UiBuyButton>(b =>
            {
                b.m_button = buy.Get<UiButton>()!;
                b.m_look = buy;
            });
            o.m_goToInventoryButton = inventory.Add<UiOpenInventoryButton>(b =>
            {
                b.m_button = inventory.Get<UiButton>()!;
                b.m_look = inventory;
            });
            o.m_gotoRequirementButton = requirement.Get<UiButton>()!;
        });
    }

    /// <summary>
    /// Returns the whole group, so that the caller can size or hide it as one, and passes the cost
    /// lines and the duration out separately.
    /// </summary>
    static SceneObject Costs(SceneObject content, out UiCost[] lines, out CostPart duration)
    {
        const float column = 320;
        var group = content.Column(Theme.Tight, name: "Costs");
        group.Section(UiTextTools.Localize("base.label.costs"));
        var grid = group.Box("Grid");
        grid.Add<GridLayout>(g =>
        {
            g.Cell = new(column, Theme.Row56);
            g.Spacing = new(Theme.Gap, Theme.Tight);
            g.Constraint = GridConstraint.Columns;
            g.ConstraintCount = 2;
        });
        // The spread runs the query at once, so the price cells exist before the duration is added
        // and the duration comes last in the grid. The array keeps the order of PaidWith, so an
        // index means the same resource in both.
        lines = [.. UiBuildingOffer.PaidWith.Select(paid => Cost(grid, paid.Resource))];
        duration = grid.Time(UiTextTools.Localize("base.label.duration"));
        return group;
    }

    static UiCost Cost(SceneObject grid, UiResourceType resource)
    {
        var look = grid.Price(Art.Of(resource), UiTextTools.GetResourceTypeName(resource));
        return look.Add<UiCost>(c => c.m_look = look);
    }
}
