/*
 * Lays out the upgrade panel and ties its parts to the UiBuildingUpgrade view. Fill makes the
 * level card, the improvements, the costs, the banner and the foot with its buttons, and then
 * hands them to the view through its authored fields. Most texts and prices given here are only
 * start values, which the view replaces when it updates. The cost lines are made from
 * UiBuildingUpgrade.PaidWith, so scene and view agree on their order.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Prices;

namespace Tarvenor.Ui.Screens.Buildings;

/// Builds the upgrade panel.
[SceneBuilder("Dialog.Upgrade")]
sealed class BuildingUpgradeScene : DialogScene
{
    const float PICTURE = 104, COLUMN = 320;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        var panel = screen.SidePanel("");
        var info = panel.Head.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        var (levels, picture, now, next) = Levels(panel.Content);
        var improvements = BuildingParts.Improvements(panel.Content);
        var costs = Costs(panel.Content, out var lines, out var duration);
        // Starts with blank texts; the view fills the banner when there is a restriction and hides
        // it when there is none.
        var restriction = panel.Content.Banner("symbol/lock", Theme.Warning, " ", " ").Get<BannerPart>()!;

        var foot = panel.Content.Shares(Theme.PriceButton, name: "Foot");
        var instant = BuildingParts.Button(foot, "Finish now", ButtonKind.Instant, "base.label.finish_now", glyph: "resource/m_ankh", price: "0", height: Theme.PriceButton);
        var inventory = BuildingParts.Button(foot, "Get more", ButtonKind.LightBlue, "base.label.buy_more", glyph: "resource/m_gold", height: Theme.PriceButton);
        var requirement = BuildingParts.Button(foot, "Go there", ButtonKind.LightBlue, "base.ui.GOTO_BUILDING", Sign.Next, height: Theme.PriceButton);
        var buy = BuildingParts.Button(foot, "Upgrade", ButtonKind.Green, "base.label.upgrade", Sign.Clock, price: "0", height: Theme.PriceButton);

        screen.Add<UiBuildingUpgrade>(u =>
        {
            (u.m_dialog, u.m_headline, u.m_picture, u.m_currentLevel, u.m_nextLevel) = (dialog, panel.Title, picture, now, next);
            (u.m_levelContainer, u.m_costsContainer, u.m_buttonsContainer) = (levels, costs, foot);
            (u.m_improvementValues, u.m_costs, u.m_duration, u.m_restriction) = (improvements, lines, duration, restriction);
            // The three components sit on the same objects as their buttons. Get finds a UiButton
            // there because BuildingParts.Button has added one before.
            u.m_instantButton = instant.Add<UiInstantButton>(b => (b.m_button, b.m_look) = (instant.Get<UiButton>()!, instant));
            u.m_buyButton = buy.Add<UiBuyButton>(b => (b.m_button, b.m_look) = (buy.Get<UiButton>()!, buy));
            u.m_goToInventoryButton = inventory.Add<UiOpenInventoryButton>(b => (b.m_button, b.m_look) = (inventory.Get<UiButton>()!, inventory));
            (u.m_gotoRequirementButton, u.m_showModifierlistButton) = (requirement.Get<UiButton>()!, info);
        });
    }

    /// <summary>
    /// The first item given back is only the line of the next level, not the card. The view hides
    /// it at the highest level, while the picture and the present level stay.
    /// </summary>
    static (SceneObject Next, Image Picture, Text Now, Text Then) Levels(SceneObject content)
    {
        var card = content.Line(24, new(Theme.Tight, Theme.Gap, Theme.Tight, Theme.Tight), name: "Levels").Sized(height: PICTURE + 2 * Theme.Tight);
        card.Plate(Looks.Card);
        var picture = card.Icon("building/Palace", PICTURE);
        var (now, _) = card.Pair("", UiTextTools.Localize("base.label.now"), Theme.Value, Theme.Label);
        // Pair hands out its texts, so the pair itself is reached through the parent of one. It
        // shares the card with the line of the next level, which gets the same call.
        now.Transform.Parent!.SceneObject.Share();
        var then = card.Line(24, name: "Next level").Share();
        then.Sign(Sign.Next, Theme.Gold400);
        var (next, _) = then.Pair("", UiTextTools.Localize("base.label.after_upgrade"), Theme.Subtitle, Theme.Label);
        return (then, picture, now, next);
    }

    static SceneObject Costs(SceneObject content, out UiCost[] lines, out CostPart duration)
    {
        var group = content.Column(Theme.Tight, name: "Costs");
        group.Section(UiTextTools.Localize("base.label.costs"));
        var grid = group.Box("Grid");
        grid.Add<GridLayout>(g => (g.Cell, g.Spacing, g.Constraint, g.ConstraintCount) = (new(COLUMN, Theme.Row56), new(Theme.Gap, Theme.Tight), GridConstraint.Columns, 2));
        // The spread runs Select at once, so the cost cells exist before the duration is added.
        // Five resources and the duration make six cells, which is three rows of two.
        lines = [.. UiBuildingUpgrade.PaidWith.Select(paid => Cost(grid, paid.Resource))];
        duration = grid.Time(UiTextTools.Localize("base.label.duration"));
        return group;
    }

    static UiCost Cost(SceneObject grid, UiResourceType resource)
    {
        var look = grid.Price(Art.Of(resource), UiTextTools.GetResourceTypeName(resource));
        return look.Add<UiCost>(c => c.m_look = look);
    }
}
