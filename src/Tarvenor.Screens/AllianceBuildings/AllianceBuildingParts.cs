/*
 * Offers extension methods that each add one ready-made widget to a line or column and return the
 * component that drives it. They follow one pattern: build the children, then add the component
 * and assign the children to its fields in the callback. The card and the main screen call the
 * same methods, so a change here shows in both, and FarmingMarch also serves each row of the march
 * list. BoostList is the largest: it builds a headline, one template row and the list that uses
 * it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.AllianceBuildings.Boosts;
using Tarvenor.Ui.Screens.AllianceBuildings.Widgets;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;
using static Tarvenor.Ui.Widgets.ProgressBars.UiGenericProgressBar;

namespace Tarvenor.Ui.Screens.AllianceBuildings;

/// <summary>Builds the widgets that the alliance buildings' screens share.</summary>
static class AllianceBuildingParts
{
    /// <summary>
    /// Size of the icons in BuildingStatus and BuildingInfo; BoostList has a larger one of its own.
    /// </summary>
    const float ICON = 32;

    /// <summary>Lets the button grow with its caption.</summary>
    public static void AtLeast(this SceneObject button, float width) => button.GetOrAdd<LayoutElement>().MinWidth = width;

    /// <summary>
    /// The component is added to the inner line that holds icon and text, not to the line passed
    /// in, which may hold other widgets such as the timer.
    /// </summary>
    public static UiAllianceBuildingViewModelDrivenStatusComponent BuildingStatus(this SceneObject line)
    {
        var status = line.Line(Theme.Tight, name: "Status");
        var icon = status.GameIcon(ICON);
        var text = status.Text("", Theme.Strong, name: "State");
        return status.Add<UiAllianceBuildingViewModelDrivenStatusComponent>(s => (s.m_icon, s.m_text) = (icon, text));
    }

    /// <summary>
    /// Clock sign and time share one inner line, so they can be hidden together. The component
    /// receives the result of AsTime, not the plain text.
    /// </summary>
    public static UiAllianceBuildingViewModelDrivenTimerComponent BuildingTimer(this SceneObject line)
    {
        var timer = line.Line(Theme.Tight, name: "Timer");
        timer.Sign(Sign.Clock, Theme.Gold400, Theme.SmallSign);
        var time = timer.Text("", Theme.Strong, name: "Time").AsTime();
        return timer.Add<UiAllianceBuildingViewModelDrivenTimerComponent>(t => t.m_timerText = time);
    }

    /// <summary>
    /// The component is added to the bar's own object, so no extra container is created.
    /// </summary>
    public static UiAllianceBuildingViewModelDrivenProgressbar BuildingProgress(this SceneObject column)
    {
        var bar = column.ProgressBar(ProgressAppearanceType.Load);
        return bar.SceneObject.Add<UiAllianceBuildingViewModelDrivenProgressbar>(p => p.m_progressBar = bar);
    }

    public static UiAllianceBuildingViewModelDrivenAdditionalInfo BuildingInfo(this SceneObject line)
    {
        var info = line.Line(Theme.Tight, name: "Info");
        var icon = info.GameIcon(ICON);
        var name = info.Text("", Theme.Small, name: "Name");
        var text = info.Text("", Theme.Strong, name: "Value");
        return info.Add<UiAllianceBuildingViewModelDrivenAdditionalInfo>(i =>
        {
            i.m_icon = icon;
            i.m_nameText = name;
            i.m_text = text;
        });
    }

    /// <summary>
    /// The component sits on the text itself. The text takes three lines at most.
    /// </summary>
    public static UiAllianceBuildingRequirements BuildingRequirements(this SceneObject column)
    {
        var text = column.Lines("", Theme.Small.In(Theme.Warning), most: 3, name: "Requirements");
        return text.Add<UiAllianceBuildingRequirements>(r => r.m_requirementsText = text);
    }

    /// <summary>
    /// As with the requirements, component and text share one object, and the caller has to fill
    /// the text.
    /// </summary>
    public static AllianceBuildingInvadedContainer InvadedBadge(this SceneObject column)
    {
        var text = column.Lines("", Theme.Strong, name: "Invaded");
        return text.Add<AllianceBuildingInvadedContainer>(i => i.m_text = text);
    }

    /// <summary>The player's own march that gathers there.</summary>
    public static UiAllianceBuildingFarmingComponent FarmingMarch(this SceneObject column)
    {
        var line = column.Line(name: "Gathering");
        var bar = line.ProgressBar(ProgressAppearanceType.TimerDefault);
        bar.SceneObject.Flexible();
        var load = line.Text("", Theme.Strong, Align.MiddleRight, "Load");
        // Relies on Text having added a LayoutElement; without one, this line would throw a null
        // reference exception.
        load.Get<LayoutElement>()!.MinWidth = -1;
        return line.Add<UiAllianceBuildingFarmingComponent>(f => (f.m_progressBar, f.m_load) = (bar, load));
    }

    /// <summary>
    /// The headline must be localized already. It is also used as the name of the group, which
    /// tells the two lists of the main screen apart in the scene.
    /// </summary>
    public static UiAllianceBuildingBoostListContainer BoostList(this SceneObject column, string headline)
    {
        // Hides no other name: ICON is 32 and used elsewhere, this one is 40 and only for the
        // bonus rows.
        const float icon = 40;
        var group = column.Column(Theme.Tight, name: headline);
        var header = group.Text(headline, Theme.Label, name: "Headline");
        var row = group.Row<Button>(Theme.Row56, "Bonus");
        var line = row.SceneObject;
        var picture = line.GameIcon(icon);
        var text = line.Text("", Theme.Body, name: "Name");
        text.SceneObject.Flexible();
        // The lock and the level are grouped in one line because UiBoostEntry shows or hides them
        // together.
        var locked = line.Line(Theme.Tight, name: "Locked");
        locked.Sign(Sign.Lock, Theme.Mist400, Theme.SmallSign);
        var level = locked.Text("", Theme.Label, name: "Level");
        var value = line.Text("", Theme.Value, Align.MiddleRight, "Value");
        var entry = line.Add<UiBoostEntry>(e =>
        {
            e.m_row = row;
            e.m_icon = picture;
            e.m_text = text;
            e.m_value = value;
            e.m_lockedByLevelOverlay = locked;
            e.m_unlockLevelText = level;
            // The button is added to the row's own object, so the whole row opens the tooltip
            // rather than a small part of it.
            e.m_tooltipButton = line.Add<UiButton>();
        });
        // The row built above is not a bonus itself but the template from which the list makes its
        // entries. It must be complete before it is assigned.
        var list = group.Add<UiAllianceBuildingBoostList>(l => l.m_entryTemplate = entry);
        // List and container are both on the group. The container gets the headline's object
        // separately, so that it can hide the headline when there are no bonuses.
        return group.Add<UiAllianceBuildingBoostListContainer>(c => (c.m_list, c.m_header) = (list, header.SceneObject));
    }
}
