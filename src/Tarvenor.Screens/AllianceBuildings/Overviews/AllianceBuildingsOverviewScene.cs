/*
 * Creates the dialog's objects in code and assigns them to the authored fields of its views. The
 * override of Fill makes the panel with two columns and adds the dialog view, whose callback
 * builds the cards. Citadel and Other differ in layout and picture size; both start from Card and
 * hand their picture and text column to the static Fill, which adds the texts and buttons and
 * returns the finished entry.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Overviews;

/// <summary>Builds the overview of the alliance's buildings: the citadel on the left, all others on the right.</summary>
[SceneBuilder("Dialog.AllianceBuildingsOverview")]
sealed class AllianceBuildingsOverviewScene : FullScreenScene
{
    /// <summary>
    /// The number of cards on the right. The dialog hands them out by index, one for each type
    /// besides the citadel, so there must be at least as many cards as such types.
    /// </summary>
    const int OTHERS = 3;
    /// <summary>
    /// PICTURE is the side of the square preview in the right column, BUTTON the minimum given to
    /// the overview button.
    /// </summary>
    const float PICTURE = 160, BUTTON = 232;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.AllianceBuildingsOverview";
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false, Landmark.Citadel);
        var left = panel.Column(name: "Citadel").Sized(width: Theme.Column);
        var right = panel.Column(name: "Others").Flexible();
        screen.Add<UiAllianceBuildingsOverviewDialog>(view =>
        {
            view.m_citadelEntry = Citadel(left);
            // The spread runs the Select at once and in order, so index 0 is the first card made.
            view.m_otherEntries = [.. Enumerable.Range(0, OTHERS).Select(_ => Other(right))];
        });
    }

    static UiAllianceBuildingEntry Citadel(SceneObject column)
    {
        var card = Card(column);
        card.Add<VerticalLayout>(l => (l.Padding, l.Spacing) = (new(Theme.Gap), Theme.Gap));
        // The picture is flexible and the texts are not, so it takes the height that they leave.
        var picture = card.Box("Picture").Flexible(height: 1).BuildingPreview();
        return Fill(card, picture, card.Column(Theme.Tight, name: "Texts"));
    }

    static UiAllianceBuildingEntry Other(SceneObject column)
    {
        var card = Card(column);
        card.Add<HorizontalLayout>(l => (l.Padding, l.Spacing) = (new(Theme.Gap), Theme.Pad));
        // Arguments are evaluated from left to right, so the picture is created before the texts.
        // Swapping them would swap the order of the children.
        return Fill(card, card.Box("Picture").Sized(PICTURE, PICTURE).BuildingPreview(), card.Column(Theme.Tight, name: "Texts").Flexible());
    }

    /// <summary>The cards of a column share its height.</summary>
    static SceneObject Card(SceneObject column)
    {
        var card = column.Box("Building").Flexible(height: 1);
        card.Plate(Looks.Card, stopsPointer: true);
        card.Add<Button>();
        return card;
    }

    static UiAllianceBuildingEntry Fill(SceneObject card, UiAllianceBuildingPreview picture, SceneObject texts)
    {
        var title = texts.Line(name: "Title");
        var name = title.Text("", Theme.Subtitle, name: "Name");
        var level = title.Text("", Theme.Strong.In(Theme.Sky), name: "Level");
        // An empty box that takes the spare width and so pushes the info button to the end of the
        // line. The foot uses the same means for its button.
        title.Box("Space").Sized(0, 0).Flexible();
        var info = title.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        var state = texts.Line(name: "State");
        return card.Add<UiAllianceBuildingEntry>(entry =>
        {
            entry.m_buildingPreview = picture;
            entry.m_buildingName = name;
            entry.m_buildingLevel = level;
            entry.m_infoButton = info;
            // These calls create objects as well as assign them, so their order is the order of
            // the parts in the card.
            entry.m_statusComponent = state.BuildingStatus();
            entry.m_additionalInfo = state.BuildingInfo();
            entry.m_progressBar = texts.BuildingProgress();
            entry.m_invadedContainer = texts.InvadedBadge();
            entry.m_requirementsComponent = texts.BuildingRequirements();
            entry.m_hint = texts.Lines("", Theme.Small, name: "Hint");
            entry.m_hint.RichText = true;
            var foot = texts.Line(name: "Foot");
            foot.Box("Space").Sized(0, 0).Flexible();
            // The blank caption is a start value; the entry gives the button its view model in
            // SetBuildingTypeId.
            entry.m_overviewButton = foot.Button(ButtonKind.LightBlue, " ").Add<UiButton>();
            entry.m_overviewButton.SceneObject.AtLeast(BUTTON);
            // Sits on the card itself, beside the Button from Card, so that the click area is the
            // whole card.
            entry.m_entryClickArea = card.Add<UiButton>();
        });
    }
}
