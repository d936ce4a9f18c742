/*
 * Builds the card that describes one power, for both the temple screens and the table of levels.
 * `PowerColumn` adds a `UiDivinePowerModifiers` view first, then lets one helper per section
 * create its objects from top to bottom and store the references in that view or in its
 * `UiTempleSelection`. Nothing here reads a power's data: texts start empty or blank, and the
 * views receive the objects to fill. The order of the helper calls is therefore the order of the
 * sections in the column.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Prices;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Builds the column about the selected power.</summary>
static class PowerColumnParts
{
    /// <summary>
    /// Numbers of widgets built in advance. A power with more costs, requirements or donation
    /// rewards than this would have no widget for the rest.
    /// </summary>
    const int COSTS = 3, DEPENDENCIES = 3, DONATION_REWARDS = 3;
    const float PICTURE = 120, COST_WIDTH = 304;

    /// <param name="tools">The line of the power's name, for buttons at its right end.</param>
    public static UiDivinePowerModifiers PowerColumn(this SceneObject panel, UiDialog dialog, out SceneObject tools)
    {
        var column = panel.Card().Sized(width: Theme.Column);
        // The frame is the card's own plate, so `Card` must have added one before this runs.
        var view = column.Add<UiDivinePowerModifiers>(modifiers => (modifiers.m_dialog, modifiers.m_frame) = (dialog, column.Get<Plate>()!));
        tools = About(column, view);
        NextLevel(column, view);
        view.m_donation = Donation(column);
        // Must exist before `Costs`, `Dependencies` and `Foot`, which store their widgets in it.
        view.m_selection = column.Add<UiTempleSelection>();
        Costs(column, view.m_selection);
        Dependencies(column, view.m_selection);
        // Separates the sections about the power from the teaser, the running research and the
        // buttons below.
        column.Space();
        view.m_selection.m_guardianTeaser = column.GuardianTeaser();
        view.m_inProgress = Progress(column);
        Foot(column, view.m_selection);
        return view;
    }

    /// <summary>
    /// Returns the line itself, so a caller can append more buttons after the favorite star, as
    /// `Temple` does with its info button.
    /// </summary>
    static SceneObject About(SceneObject column, UiDivinePowerModifiers view)
    {
        var about = column.Line(name: "About").Sized(height: PICTURE + Theme.Gap);
        // Hangs the children from the top, so that a short text block or button does not sit at
        // half the picture's height.
        about.Get<HorizontalLayout>()!.ChildAlign = Align.UpperLeft;
        // This tile gets no `m_name` or `m_button`; only the tiles of the tree set those.
        view.m_entry = about.Box("Tile").Sized(PICTURE, PICTURE).PowerTile(PICTURE);
        var texts = about.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Subtitle, name: "Name");
        view.m_level = texts.Text("", Theme.Strong.In(Theme.Sky), name: "Level");
        var description = texts.Lines("", Theme.Small, most: 3, name: "Description");
        // Name and description are each bound through a `UiDivinePowerValue`. The level is not
        // among them, and the view holds its text directly.
        view.m_divinePowerValues = [Value(name, UiDivinePowerValue.DataType.Name), Value(description, UiDivinePowerValue.DataType.Description)];
        view.m_btSetAsFavorite = about.Tool(Sign.Star, ButtonKind.Yellow).Add<UiButton>();
        return about;
    }

    static UiDivinePowerValue Value(Text text, UiDivinePowerValue.DataType type) => text.Add<UiDivinePowerValue>(value => value.m_dataType = type);

    static void NextLevel(SceneObject column, UiDivinePowerModifiers view)
    {
        var group = column.Column(0, name: "Next level");
        // The title starts as a blank, and the view keeps the text object to set it later.
        view.m_currentModifierHeader = group.Section(" ").Title;
        group.Box("Gap").Sized(height: Theme.Tight);
        view.m_modifier = group.Stat("", "", "symbol/arrow_up");
        view.m_power = group.Stat(UiTextTools.Localize("base.label.power"), "", "symbol/power");
        view.m_favoriteText = group.Text("", Theme.Strong.In(Theme.Gold400), name: "Favorite");
    }

    /// <summary>
    /// The grid has two columns, so three costs and the duration fill two rows of two. Raising
    /// `COSTS` to 4 would push the duration alone into a third row.
    /// </summary>
    static void Costs(SceneObject column, UiTempleSelection selection)
    {
        selection.m_costContainer = column.Column(Theme.Tight, name: "Costs");
        selection.m_costContainer.Section(UiTextTools.Localize("base.label.costs"));
        var grid = selection.m_costContainer.Box("Grid");
        grid.Add<GridLayout>(layout =>
        {
            layout.Cell = new(COST_WIDTH, Theme.Row56);
            layout.Spacing = new(Theme.Gap, Theme.Tight);
            layout.Constraint = GridConstraint.Columns;
            layout.ConstraintCount = 2;
        });
        // This query is deferred: the price widgets are created only when the spread below
        // enumerates it. Enumerating `rows` again would add three more to the grid.
        var rows = Enumerable.Range(0, COSTS).Select(_ => grid.Price("resource/m_gold", "Cost"));
        selection.m_costs = [.. rows.Select(row => row.Add<UiCost>(cost => cost.m_look = row))];
        // Created after the costs have been enumerated, which puts it in the fourth cell.
        selection.m_duration = grid.Time(UiTextTools.Localize("base.label.duration"));
    }

    /// <summary>
    /// The container is kept as well as the texts, so that heading and lines can be hidden
    /// together.
    /// </summary>
    static void Dependencies(SceneObject column, UiTempleSelection selection)
    {
        var group = selection.m_dependencyContainer = column.Column(Theme.Tight, name: "Requirements");
        group.Section(UiTextTools.Localize("base.label.requirements"));
        selection.m_dependencies = [.. Enumerable.Range(0, DEPENDENCIES).Select(_ => Line())];

        Text Line()
        {
            // Only the text is returned. The lock sign belongs to the line around it, so hiding a
            // single requirement completely means hiding the text's parent.
            var line = group.Line(12, new(Theme.Tight, 0, 0, 0), name: "Requirement");
            line.Sign(Sign.Lock, Theme.Warning, 24);
            return line.Text("", Theme.Body.In(Theme.Warning));
        }
    }

    /// <summary>
    /// Creates all widgets first, because the callback at the end hands them to the view in one go.
    /// </summary>
    static UiDivinePowerProgress Progress(SceneObject column)
    {
        var card = column.Line(12, new(Theme.Tight + 4), name: "In research");
        card.Plate(Looks.Banner(Theme.Gold400));
        var icon = card.GameIcon(Theme.Row56, UiIcon.DataType.DivinePower);
        var texts = card.Column(0, name: "Texts").Flexible();
        var name = texts.Lines("", Theme.Strong.In(Theme.Gold400), name: "Name");
        var state = texts.Line(Theme.Tight, name: "State");
        var bar = state.Bar(0, Theme.Gold400);
        bar.SceneObject.Flexible();
        var level = state.Text("", Theme.Small, Align.MiddleRight, "Level");
        // A fixed width keeps the bar beside it at the same length when the level's text changes.
        level.SceneObject.Sized(width: 48);
        var cancel = card.Tool(Sign.Close).Add<UiButton>();
        var speedUp = card.SpeedUpButton();
        speedUp.SceneObject.Sized(200, Theme.Button);
        return card.Add<UiDivinePowerProgress>(progress =>
        {
            progress.m_icon = icon;
            progress.m_name = name;
            progress.m_levelDisplay = level;
            progress.m_progress = bar;
            progress.m_btCancel = cancel;
            progress.m_btSpeedUp = speedUp;
        });
    }

    /// <summary>
    /// Creates one button for each flag of `ResearchButtons`, side by side; which of them show is
    /// not decided here. For example, a city power that can be started or finished at once but is
    /// not affordable gets `Instant | BuyResources`, 1 + 4 = 5, and so two of the five.
    /// </summary>
    static void Foot(SceneObject column, UiTempleSelection selection)
    {
        const float height = Theme.PriceButton;
        var foot = selection.m_buttonContainer = column.Shares(height, name: "Foot");
        selection.m_btInstant = BuildingParts.Button(foot, "Finish now", ButtonKind.Instant, "base.label.finish_now",
            glyph: "resource/m_ankh", price: "0", height: height).AsInstantButton();
        var inventory = BuildingParts.Button(foot, "Get more", ButtonKind.LightBlue, "base.label.buy_more", glyph: "resource/m_gold", height: height);
        // Wraps the button that `BuildingParts.Button` has already put on the object, so it is
        // looked up and not added again.
        selection.m_btBuyResources = inventory.Add<UiOpenInventoryButton>(button =>
        {
            button.m_button = inventory.Get<UiButton>()!;
            button.m_look = inventory;
        });
        selection.m_btUpgradeBuilding = Way("Upgrade temple", "base.temple.upgrade_temple");
        selection.m_btJumpToDivinePower = Way("To the research", "base.temple.GOTO_DIVINEPOWER");
        selection.m_btResearch = foot.StartButton("base.label.research", UiModifierTarget.ResearchSpeed);
        selection.m_btResearch.SceneObject.Name = "Research";
        // The start button must hold a `UiBoostedButton`; with another kind of button this cast
        // throws while the screen is being built.
        selection.m_btBoosted = (UiBoostedButton)selection.m_btResearch.m_button;

        // Makes the two buttons that lead elsewhere. They differ only in name and text, and both
        // have the submit flag cleared.
        UiButton Way(string name, string key)
        {
            var button = BuildingParts.Button(foot, name, ButtonKind.LightBlue, key, Sign.Next, height: height).Get<UiButton>()!;
            button.m_isSubmitButton = false;
            return button;
        }
    }

    /// <summary>
    /// Progress and options are separate groups, so the bar with its cooldown can be hidden without
    /// the options. The bar has to be built first, because each option needs its transform.
    /// </summary>
    static UiDivinePowerDonation Donation(SceneObject column)
    {
        var group = column.Column(Theme.Tight, name: "Donations");
        var progress = group.Column(Theme.Tight, name: "Progress");
        // `Right` is the second text passed to `Section`; without that text there would be no
        // place for the cooldown.
        var cooldown = progress.Section(UiTextTools.Localize("base.temple.donations"), " ").Right!;
        var bar = progress.Bar(0, Theme.Turquoise400);
        var options = group.Column(Theme.Tight, name: "Options");
        var entry = DonationOption(options, bar.Transform);
        var hint = group.Lines("", Theme.Quiet, name: "Hint");
        return group.Add<UiDivinePowerDonation>(donation =>
        {
            donation.m_progressContainer = progress;
            donation.m_donationProgress = bar;
            donation.m_cooldownTime = cooldown;
            donation.m_donationList = options.Add<UiList>(list => list.m_entry = entry);
            donation.m_hint = hint;
        });
    }

    /// <summary>
    /// Builds the entry for the list: rewards on the left, the donate button on the right.
    /// `progress` is the donation bar's transform, kept as the target to which rewards or effects
    /// fly.
    /// </summary>
    static UiDivinePowerDonationEntry DonationOption(SceneObject list, Transform progress)
    {
        var row = list.Row(Theme.Row72, "Option").SceneObject;
        // The collection expression creates the slots at once, so they come before the space and
        // the button in the row.
        UiItemSlot[] rewards = [.. Enumerable.Range(0, DONATION_REWARDS).Select(_ => Reward(row))];
        row.Space();
        var donate = row.Button(ButtonKind.Green, "", price: "0", glyph: "resource/m_gold");
        donate.SceneObject.Sized(width: 176);
        var button = donate.Add<UiButton>();
        return row.Add<UiDivinePowerDonationEntry>(entry =>
        {
            entry.m_rewards = rewards;
            entry.m_donateLook = donate;
            entry.m_btDonate = button;
            entry.m_progressFlyTarget = progress;
        });
    }

    static UiItemSlot Reward(SceneObject row)
    {
        var line = row.Line(Theme.Tight, name: "Reward");
        var icon = line.GameIcon(40);
        var amount = line.Text("", Theme.Strong, name: "Amount");
        // The line has no graphic of its own, so an empty one gives the button an area that the
        // pointer can hit.
        line.Add<EmptyGraphic>();
        line.Add<Button>();
        line.Add<UiButton>();
        return line.Add<UiItemSlot>(slot =>
        {
            slot.m_icon = icon;
            slot.m_resourceAmount = amount;
        });
    }
}
