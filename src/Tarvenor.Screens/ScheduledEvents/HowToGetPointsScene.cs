/*
 * Builds the overlay that explains what earns points: a description above a scrolling list. Entry
 * builds one row with two parts, a headline with a button and a deed with picture, name and
 * points, and the list receives it as its entry. Both parts have a container field in the same
 * component, so one kind of row can serve as the heading of a group or as a deed.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Builds the overlay that explains what earns points.</summary>
[SceneBuilder("Overlay.ScheduledEventHowToGetPoints")]
sealed class HowToGetPointsScene() : OverlayScene("base.title.ScheduledEventHowToGetPoints")
{
    const int MOST_HEIGHT = 600;
    const float ICON = 40, BUTTON = 176;

    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var description = panel.Content.Lines("", Theme.Quiet, name: "Description");
        var rows = panel.Content.ScrollFrom(MOST_HEIGHT, Theme.Tight);
        var entry = Entry(rows);
        rows.Add<UiScheduledEventHowToGetPointsList>(list => list.m_entry = entry);
        window.Add<UiScheduledEventHowToGetPointsOverlay>(overlay => overlay.m_description = description);
    }

    static UiScheduledEventHowToGetPointsEntry Entry(SceneObject rows)
    {
        // The headline stretches to the height of the row and the deed brings the same Row56
        // itself, so a row is equally high with either part.
        var row = rows.Column(0, name: "Entry").Sized(height: Theme.Row56);
        var headline = row.Line(name: "Headline").Flexible(height: 1);
        var content = row.Row(Theme.Row56, "Deed").SceneObject;
        return row.Add<UiScheduledEventHowToGetPointsEntry>(entry =>
        {
            entry.m_headlineContainer = headline;
            entry.m_headline = headline.Text("", Theme.Heading, name: "Group");
            // Takes the free width, so that the button after it stands at the right end.
            entry.m_headline.SceneObject.Flexible();
            var go = headline.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.affairs.button_goto"), height: Theme.Button - Theme.Tight);
            go.SceneObject.Sized(width: BUTTON);
            entry.m_goToButton = go.Add<UiButton>();
            entry.m_contentContainer = content;
            // The row is built with an icon, a picture and a tier frame, each with a field of its
            // own, so the entry can pick what suits the deed.
            entry.m_resourceIcon = content.GameIcon(ICON);
            entry.m_picture = content.Icon("building/Palace", ICON);
            entry.m_troopTierLevelFrame = content.TierFrame();
            entry.m_name = content.Text("", Theme.Body, name: "Name");
            entry.m_name.SceneObject.Flexible();
            entry.m_points = content.Text("", Theme.Value, Align.MiddleRight, "Points");
        });
    }
}
